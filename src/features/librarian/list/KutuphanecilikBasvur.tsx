/*
 * Lets a member apply to become a librarian, or withdraw an application. A question to the server
 * on mount decides the screen: a loader until the answer comes, a message box if the answer
 * carries a message or an error, otherwise the form. After a successful sending or withdrawal the
 * same question is asked again, so what shows next is the server's word and not a guess made here.
 */
import { useEffect, useRef, useState } from 'react';
import type { ApiCevabi } from '../../../api/ApiCevabi';
import type { Sayi } from '../../../api/kayit/degerler';
import { useApiFull } from '../../../api/useApiPost';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { Input } from '../../../forms/Input';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { Buton } from '../../../ui/button/Buton';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { Kap } from '../../../ui/Kap';
import { useMesajHata } from '../../../ui/message/useMesaj';
import { useSetAlertModal } from '../../../ui/message/useSetAlertModal';
import { BilgiKutusu } from '../../../ui/page/BilgiKutusu';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { IcerikBase } from '../IcerikBase';

type Oncesi = ApiCevabi & { mesaj?: string; basvuruId?: Sayi };

/** Applies to become a librarian, and withdraws what was sent. */
function useBasvuru() {
  const { lutfenBekleyiniz } = useCeviri('ortak');
  const { apiGet, apiPost } = useApiFull();
  const mesajHata = useMesajHata();
  const [oncesi, setOncesi] = useState<Oncesi>();
  const [aciklama, setAciklama] = useState('');
  const [gonderiyor, setGonderiyor] = useState(false);
  // A ref and not state, because a second press can come before the render that would bring new
  // state, while a ref changes at once. Each action has its own flag, so sending and withdrawing
  // do not block each other.
  const mesgul = useRef({ basvuru: false, kaldirma: false });

  const basla = useNonReactiveCallback(async () => {
    // Clearing the old answer first brings the loader back and takes the form or message away
    // while the new question runs. The typed text goes too.
    setOncesi(undefined);
    setAciklama('');
    setOncesi(await apiGet<Oncesi>('kutuphanecilik/islemler/basvuru-oncesi', {}, false, true));
  });
  useEffect(() => void basla(), [basla]);

  const basvur = async () => {
    // A repeated press is answered with a request to wait; `kaldir` drops one silently.
    if (mesgul.current.basvuru) return mesajHata(lutfenBekleyiniz);
    mesgul.current.basvuru = true;
    setGonderiyor(true);
    const { tamam } = await apiPost('kutuphanecilik/islemler/basvuru-tamam', { aciklama });
    mesgul.current.basvuru = false;
    setGonderiyor(false);
    // Without `tamam` nothing is reloaded, so the form stays with the typed text and can be sent
    // again.
    if (tamam) void basla();
  };
  const kaldir = async () => {
    if (mesgul.current.kaldirma) return;
    mesgul.current.kaldirma = true;
    // The id comes from the last answer to the opening question, so withdrawing needs `basla` to
    // have finished.
    const { tamam } = await apiGet('kutuphanecilik/islemler/basvuru-kaldir', {
      id: oncesi?.basvuruId,
    });
    mesgul.current.kaldirma = false;
    if (tamam) void basla();
  };
  return { oncesi, aciklama, setAciklama, gonderiyor, basvur, kaldir };
}

/** A member asks to become a librarian. */
export function KutuphanecilikBasvur() {
  const m = useCeviri('ortak');
  const ek = useEkMetin();
  const setAlertModal = useSetAlertModal();
  const { oncesi, aciklama, setAciklama, gonderiyor, basvur, kaldir } = useBasvuru();
  // The first text that is not empty wins: the server's message, then its error text, then a
  // general one. An answer with `hata` set but neither text gives `birHataOlustu`; an answer with
  // none of the three gives '' and so leads to the form.
  const mesaj =
    metni(oncesi?.mesaj) || metni(oncesi?.hataMesaji) || (oncesi?.hata ? m.birHataOlustu : '');
  const kaldirmayiSor = () =>
    setAlertModal({
      baslik: ek('onaylaBaslik'),
      bilgi: ek('devamEdilsinMi'),
      tamamYazisi: m.tamam,
      vazgecYazisi: m.vazgec,
      // Withdrawing starts only here, once the member has confirmed; opening the question sends
      // nothing.
      onTamam: () => void kaldir(),
    });

  // Has to stand before the message branch, which reads `oncesi.basvuruId` without a check. That
  // id decides whether the box offers a withdrawal.
  if (!oncesi) return <Yukleniyor className="bg-ana" />;
  if (mesaj) {
    return (
      <Kap className="flex-1 bg-ana pt-safe">
        <BilgiKutusu
          ustBosluk
          bilgi={mesaj}
          onTamam={nu(oncesi.basvuruId) ? kaldirmayiSor : undefined}
          tamamYazisi={ek('basvurumuKaldir')}
        />
      </Kap>
    );
  }
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={ek('kutuphanecilikBasvurusu')} />
      <CrossContentBase>
        <IcerikBase altBosluk ustBosluk>
          <Input
            baslik={m.aciklama}
            bilgi={ek('basvuruBilgi')}
            cokluSatir
            autoFocus
            className="min-h-40"
            value={aciklama}
            onChangeText={setAciklama}
          />
          <Buton className="self-end mt-4" loading={gonderiyor} onPress={() => void basvur()}>
            {ek('basvuruYap')}
          </Buton>
        </IcerikBase>
      </CrossContentBase>
    </Kap>
  );
}
