import { useEffect, useState } from 'react';
import { useIstekGet } from '../../api/useIstekGet';
import { gidenIslem, gidenlerBitince } from '../../base/gidenIslem';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { InputSwitchV2 } from '../../forms/InputSwitchV2';
import type { Sayi } from '../../records/degerler';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';

type Props = { id: Sayi; isKonu: boolean };

function KesfetGizle({ id, isKonu }: Props) {
  const istekGet = useIstekGet();
  const yol = isKonu ? 'v2/yonetim/konular' : 'v2/yonetim/uyeler/spam';
  const [gizliMi, setGizliMi] = useState<boolean>();
  const [degisiyor, setDegisiyor] = useState(false);

  const kayit = `kg ${yol} ${id}`;
  const oku = useNonReactiveCallback(async () => {
    await gidenlerBitince(kayit);
    const { hataTuru, _sonuc } = await istekGet<{ isVar?: unknown }>(`${yol}/kgc`, { id });
    if (hataTuru !== 'abort') setGizliMi(!!_sonuc?.isVar);
  });
  useEffect(() => void oku(), [oku]);
  const degistir = async (isEkle: boolean) => {
    setGizliMi(isEkle);
    setDegisiyor(true);
    const { hata } = await istekGet(`${yol}/kg`, { id, isEkle: isEkle ? 1 : 0 });
    if (hata) setGizliMi(!isEkle);
    setDegisiyor(false);
  };
  return (
    <Kap className="w-full ph-4 pv-2">
      {gizliMi === undefined ? (
        <Yazi>Yükleniyor...</Yazi>
      ) : (
        <InputSwitchV2
          baslik="KG"
          value={gizliMi}
          disabled={degisiyor}
          onValueChange={(yeni) => void gidenIslem(kayit, true, () => degistir(yeni))}
        />
      )}
    </Kap>
  );
}

/** Takes a topic or a reader out of the discovery lists. For administrators. */
export const IcerikKG = ({ id, isKonu }: Props) => (
  <KesfetGizle key={`${isKonu} ${id}`} id={id} isKonu={isKonu} />
);
