/*
 * Edits the value and title of one link, for adding as well as changing. Typed texts live in
 * drafts named after the link, while a chosen record lives in local state. A press is checked
 * first, then sent under the same name as the draft, so that the sending can be recognised from
 * another instance of the form. After success the drafts are settled, then the sheet is told, then
 * the message is shown.
 */
import { type ReactNode, useState } from 'react';
import { useApiV2Post } from '../../../api/useApiPost';
import { gidenIslem, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { metni } from '../../../base/metni';
import { useIsMounted } from '../../../base/useIsMounted';
import { Input } from '../../../forms/Input';
import type { AramaIcerigi } from '../../../forms/search/AramaItem';
import { useYaziTaslagi } from '../../../forms/useYaziTaslagi';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useMesaj } from '../../../state/message/useMesaj';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { AcilirMenuView } from '../../../ui/sheet/AcilirMenuView';
import { Yazi } from '../../../ui/Yazi';
import { BaglantiIcerigi } from './BaglantiIcerigi';
import type { Baglanti } from './baglanti';
import { useBaglantiTuru } from './baglantiTurlerConfig';
import { secilebilirler } from './secilebilirler';
import type { BaglantiCevabi, BaglantiDegistir } from './useBaglantilarim';

type Props = {
  tur: string;
  /** The link that is changed; none when one is added. */
  item?: Baglanti;
  /**
   * Receives the running request together with the link's id, and answers with `hata` if it
   * failed.
   */
  degistir: BaglantiDegistir;
  onKaydet: () => void;
  header?: ReactNode;
};

/** A link's value and title. */
export function BaglantilarForm({ tur, item, degistir, onKaydet, header }: Props) {
  const { lutfenBekleyiniz, baslik: baslikYazisi } = useCeviri('ortak');
  const ek = useEkMetin();
  const { mesajBilgi, mesajHata } = useMesaj();
  const apiV2Post = useApiV2Post();
  const { baslik: turAdi, ornek, bilgi } = useBaglantiTuru()(tur);
  // Joins kind, link and member, so drafts of different links or members do not mix; link 7 of
  // kind `baslik` for member 42 gives `baglanti-baslik-7-42`. The title's draft adds `-baslik`,
  // and the sending uses the bare name.
  const taslakAdi = `baglanti-${tur}-${metni(item?.id)}-${useUyeId()}`;
  const [yazilan, degerTaslagi] = useYaziTaslagi(taslakAdi, metni(item?.deger));
  const [baslik, baslikTaslagi] = useYaziTaslagi(`${taslakAdi}-baslik`, metni(item?.baslik));
  // The first of the three records that is present becomes the starting choice; a new link has
  // none.
  const [secilen, setSecilen] = useState<AramaIcerigi | null | undefined>(
    item?.kitap ?? item?.yazar ?? item?.okur,
  );
  // `Object.hasOwn` counts only the keys listed there. The `in` operator would also accept
  // inherited names such as `toString`.
  const secilirMi = Object.hasOwn(secilebilirler, tur);
  // For kinds that are chosen, the value is the record's id, or the stored value if the link came
  // without its record. Other kinds use the typed text.
  const deger = secilirMi ? metni(secilen?.id ?? item?.deger) : yazilan;
  // Of the link, not of the sheet: opened again meanwhile, it must not be added twice.
  const gidiyor = !!useGiden(taslakAdi);
  const acikMi = useIsMounted();

  // Works with the values of the render in which it was pressed, so `deger` and `baslik` below are
  // the ones that were sent, whatever happens to the form meanwhile.
  const gonder = async () => {
    // The id picks the address and goes along in the data; a new link is sent with id 0. The
    // promise is passed on without waiting, as `degistir` takes the request itself.
    const istek = apiV2Post<BaglantiCevabi>({
      url: `uyeler/baglantilar/${item?.id ? 'duzenle' : 'ekle'}`,
      data: { id: item?.id || 0, tur, deger, baslik },
    });
    const { hata } = await degistir(istek, item?.id);
    // The request has told why.
    if (hata) return;
    // Each draft is paired with the text that was sent from it. This comes after the test for
    // `hata`, so a failed request leaves both drafts as they were.
    for (const [taslak, giden] of [
      [degerTaslagi, deger],
      [baslikTaslagi, baslik],
    ] as const) {
      taslak.gonderildi(giden);
      // The form shows it until it has gone; one that was opened since begins the next link.
      if (item || acikMi.current) taslak.basla(giden);
    }
    // The sheet may have been closed since, and hold another link by now.
    if (acikMi.current) onKaydet();
    // Shown even if the sheet has been closed, since the link has been saved either way.
    mesajBilgi(ek(item?.id ? 'baglantiDuzenlendi' : 'baglantiEklendi'));
  };
  // Asks for a running send at the moment of the press instead of relying on the last render. A
  // value of spaces alone is refused after that, and only then does the sending start under
  // `taslakAdi`.
  const gonderBasildi = () => {
    if (gidenVarMi(taslakAdi)) mesajHata(`${lutfenBekleyiniz}.`);
    else if (!deger.trim()) mesajHata(ek('degerGirin'));
    else void gidenIslem(taslakAdi, true, gonder);
  };
  // For the kind `baslik` the separate title field is left out and automatic capitals stay on. The
  // fields are locked while sending, and only a new link takes the focus by itself.
  return (
    <AcilirMenuView>
      {header}
      <Kap className="ph-4 pt-2 gap-3">
        {secilirMi ? (
          <BaglantiIcerigi
            tur={tur as keyof typeof secilebilirler}
            turAdi={turAdi}
            secilen={secilen}
            onSecildi={setSecilen}
          />
        ) : (
          <Input
            autoFocus={!item}
            autoCapitalize={tur === 'baslik' ? undefined : 'none'}
            baslik={turAdi}
            placeholder={ek('ornek')(ornek ?? '')}
            value={deger}
            onChangeText={degerTaslagi.yaz}
            disabled={gidiyor}
          />
        )}
        <Yazi silik fontSize={14}>
          {bilgi}
        </Yazi>
        {tur !== 'baslik' && (
          <Kap className="border-t border-cizgi pt-3">
            <Input
              baslik={baslikYazisi}
              placeholder={ek('istegeBagli')}
              value={baslik}
              onChangeText={baslikTaslagi.yaz}
              disabled={gidiyor}
            />
          </Kap>
        )}
        <Buton
          active
          className="self-end"
          loading={gidiyor}
          disabled={!deger.trim()}
          onPress={gonderBasildi}
        >
          {ek('gonder')}
        </Buton>
      </Kap>
    </AcilirMenuView>
  );
}
