import { type ReactNode, useState } from 'react';
import { useApiV2Post } from '../../../api/useApiPost';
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
  const taslakAdi = `baglanti-${tur}-${metni(item?.id)}-${useUyeId()}`;
  const [yazilan, degerTaslagi] = useYaziTaslagi(taslakAdi, metni(item?.deger));
  const [baslik, baslikTaslagi] = useYaziTaslagi(`${taslakAdi}-baslik`, metni(item?.baslik));
  const [secilen, setSecilen] = useState<AramaIcerigi | null | undefined>(
    item?.kitap ?? item?.yazar ?? item?.okur,
  );
  const secilirMi = Object.hasOwn(secilebilirler, tur);
  const deger = secilirMi ? metni(secilen?.id ?? item?.deger) : yazilan;
  const [gidiyor, setGidiyor] = useState(false);
  const acikMi = useIsMounted();

  const gonder = async () => {
    if (gidiyor) return mesajHata(`${lutfenBekleyiniz}.`);
    if (!deger.trim()) return mesajHata(ek('degerGirin'));
    setGidiyor(true);
    const istek = apiV2Post<BaglantiCevabi>({
      url: `uyeler/baglantilar/${item?.id ? 'duzenle' : 'ekle'}`,
      data: { id: item?.id || 0, tur, deger, baslik },
    });
    const { hata } = await degistir(istek, item?.id);
    // The request has told why.
    if (hata) return setGidiyor(false);
    for (const [taslak, giden] of [
      [degerTaslagi, deger],
      [baslikTaslagi, baslik],
    ] as const) {
      taslak.gonderildi(giden);
      // The form shows it until it has gone.
      taslak.basla(giden);
    }
    // The sheet may have been closed since, and hold another link by now.
    if (acikMi.current) onKaydet();
    mesajBilgi(ek(item?.id ? 'baglantiDuzenlendi' : 'baglantiEklendi'));
  };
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
            />
          </Kap>
        )}
        <Buton
          active
          className="self-end"
          loading={gidiyor}
          disabled={!deger.trim()}
          onPress={() => void gonder()}
        >
          {ek('gonder')}
        </Buton>
      </Kap>
    </AcilirMenuView>
  );
}
