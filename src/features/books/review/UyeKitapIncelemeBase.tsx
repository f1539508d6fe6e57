/*
 * Decides what stands on the review page of a book: a visitor is asked to sign in, a member gets
 * the form, a waiting view or a message that offers another try. A reading opens the draft on the
 * phone, asks the service, merges the answer into the draft and hands both to the form. The value
 * of veri steers the view: undefined waits, null shows the message, an object opens the form.
 */
import { useEffect, useState } from 'react';
import { useApiGetObj } from '../../../api/useApiGet';
import { metni } from '../../../base/metni';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useYinele } from '../../../base/useYinele';
import { type Taslak, taslakAc } from '../../../forms/taslak';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParams } from '../../../links/page/useGetParams';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import { useOneGelince } from '../../../state/useOneGelince';
import { useUyeSec } from '../../../state/useUyeBilgileri';
import { IkonV3IncelemeBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { MesajYazGirisYap } from '../../../ui/page/MesajYazGirisYap';
import { SayfaMesaj } from '../../../ui/page/SayfaMesaj';
import { UstMenu } from '../../../ui/page/UstMenu';
import { UyeBekleniyor } from '../../../ui/page/UyeBekleniyor';
import { type IncelemeVerisi, incelemeyeBasla, type Inceleme as Metinler } from './incelemeVerisi';
import { UyeKitapIncelemeSayfa } from './UyeKitapIncelemeSayfa';

type Cevap = ApiCevabi & { incelemeVeri?: IncelemeVerisi | null };
type Durum = {
  /** null: the service gave none, and no words wait on the phone. */
  veri?: IncelemeVerisi | null;
  taslak?: Taslak<Metinler>;
  /**
   * Stays unset while the form lives only on words from the phone, and the form then holds back
   * its sending.
   */
  okunduMu?: boolean;
  /** When the last reading left, if nobody has answered it. */
  cevapsiz?: number;
};

function Inceleme({ kitapId }: { kitapId: string }) {
  const { incelemeniz } = useCeviri('ortak');
  const apiGet = useApiGetObj();
  const [{ veri, taslak, okunduMu, cevapsiz }, setDurum] = useState<Durum>({});

  /** `sessiz`: the member has pressed nothing. */
  const oku = useNonReactiveCallback(async (sessiz = false) => {
    const acilan = await taslakAc<Metinler>(`inceleme-${kitapId}`);
    // Taken before the request leaves, so it marks when the service was asked and not when it
    // answered. It also serves as the value of cevapsiz, which thus changes with each new reading
    // that stays unanswered.
    const soruldu = Date.now();
    const cevap = await apiGet<Cevap>({
      url: 'v2/uye/kitap/inceleme',
      data: { kitapId },
      noMesaj: sessiz,
      noGirisPopup: sessiz,
    });
    if (cevap.incelemeVeri) {
      // The merge comes before setDurum, so the form opens on the merged words. The new state
      // replaces the old one whole, which also clears cevapsiz.
      incelemeyeBasla(acilan, cevap.incelemeVeri, soruldu);
      return setDurum({ veri: cevap.incelemeVeri, taslak: acilan, okunduMu: true });
    }
    // Words that wait on the phone can be written on without the service.
    const kalan = acilan.oku().degerler.inceleme ? {} : null;
    // A failed reading must not close a form that is open: veri and okunduMu of an earlier success
    // stay. On a first failure veri becomes {} if words wait, which opens the form, or null, which
    // shows the message.
    setDurum((eski) => ({
      ...eski,
      veri: eski.veri ?? kalan,
      taslak: acilan,
      cevapsiz: cevap.cevapsiz && soruldu,
    }));
  });
  useEffect(() => void oku(), [oku]);
  useYinele(cevapsiz, () => oku(true));
  // Another phone may have written on.
  useOneGelince(() => oku(true));

  if (veri && taslak) {
    return (
      <UyeKitapIncelemeSayfa
        incelemeVeri={veri}
        kitapId={kitapId}
        taslak={taslak}
        okunduMu={!!okunduMu}
        oku={oku}
      />
    );
  }
  // Emptying the state turns veri from null to undefined, so the waiting view replaces the message
  // while the service is asked again.
  const yenidenDene = () => {
    setDurum({});
    void oku();
  };
  return (
    <Kap className="flex-1 bg-ana">
      {veri === null ? (
        <SayfaMesaj menuBaslik={incelemeniz} mesajOnPress={yenidenDene} />
      ) : (
        <>
          <UstMenu baslik={incelemeniz} />
          <UyeBekleniyor />
        </>
      )}
    </Kap>
  );
}

/** Where a member writes what they think of a book. */
export function UyeKitapIncelemeBase() {
  const { incelemeniz } = useCeviri('ortak');
  const ziyaretciMi = useUyeSec((durum) => durum.ziyaretciMi);
  const kitapId = metni(useGetParams().kitapId);
  // The key gives each book a fresh component, so the draft of one book is not shown under
  // another.
  if (!ziyaretciMi) return <Inceleme key={kitapId} kitapId={kitapId} />;
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={incelemeniz} />
      <MesajYazGirisYap IkonR={IkonV3IncelemeBos} />
    </Kap>
  );
}
