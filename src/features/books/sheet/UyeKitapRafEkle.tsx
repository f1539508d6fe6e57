import type { ReactNode } from 'react';
import { useApiPost } from '../../../api/useApiPost';
import { gidenIslem, useGiden } from '../../../base/gidenIslem';
import { nu } from '../../../base/nu';
import { Input } from '../../../forms/Input';
import { InputGizlilik } from '../../../forms/select/InputGizlilik';
import { useYaziTaslagi } from '../../../forms/useYaziTaslagi';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Sayi } from '../../../records/degerler';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { rafIslemi } from './kitapIslemi';

type Degerler = { baslik: string; gizlilik: string };
type Props = Partial<Degerler> & {
  /** Absent: a new shelf. */
  rafId?: Sayi;
  /** A genre's shelf keeps the genre's title. */
  turId?: Sayi;
  header?: ReactNode;
  onTamam: (degerler: Degerler) => void;
  /** Looks for a new shelf whose making nobody has answered: pressed again, it would be made twice. */
  varMi?: (baslik: string) => Promise<boolean>;
};

// What the select shows for a shelf without a choice.
const HERKES = '1';

/** Names a shelf and says who may see it. */
export function UyeKitapRafEkle({
  rafId = '',
  baslik: ilkBaslik = '',
  gizlilik: ilkGizlilik = '',
  turId,
  header,
  onTamam,
  varMi,
}: Props) {
  const { ekle, guncelle, baslik: baslikEtiketi } = useCeviri('ortak');
  const ek = useEkMetin();
  const apiPost = useApiPost();
  const taslakAdi = `rafTaslak${useUyeId()}-${rafId}`;
  const [baslik, baslikTaslagi] = useYaziTaslagi(taslakAdi, ilkBaslik);
  // A shelf that was meant for the member alone must not become public because its form was closed.
  const [gizlilik, gizlilikTaslagi] = useYaziTaslagi(`${taslakAdi}-gizlilik`, ilkGizlilik);
  const anahtar = rafIslemi('kaydet', rafId);
  const kaydediyor = !!useGiden(anahtar);
  const degistiMi = baslik !== ilkBaslik || (gizlilik || HERKES) !== (ilkGizlilik || HERKES);

  const kaydet = () => {
    if (!baslik.trim() || !degistiMi || kaydediyor) return;
    const yeni = { baslik, gizlilik: gizlilik || HERKES };
    void gidenIslem(anahtar, true, async () => {
      const url = `v2/uye/kitap/raf/guncelle?rafId=${rafId}`;
      const { bilgi, cevapsiz } = await apiPost(url, yeni);
      if (!bilgi && !(cevapsiz && (await varMi?.(baslik)))) return;
      baslikTaslagi.gonderildi(baslik);
      gizlilikTaslagi.gonderildi(gizlilik);
      // The form shows it until it has gone.
      gizlilikTaslagi.basla(yeni.gizlilik);
      onTamam(yeni);
    });
  };
  return (
    <AcilirMenuScroll>
      {header}
      <Kap className="ph-4 gap-4">
        <Input
          baslik={baslikEtiketi}
          placeholder={ek('rafBasligi')}
          required
          autoFocus
          value={baslik}
          onChangeText={baslikTaslagi.yaz}
          onSubmitEditing={kaydet}
          disabled={kaydediyor || !!nu(turId)}
        />
        <InputGizlilik value={gizlilik} onChangeText={gizlilikTaslagi.yaz} disabled={kaydediyor} />
        {degistiMi && (
          <Buton className="self-end" loading={kaydediyor} onPress={kaydet}>
            {rafId ? guncelle : ekle}
          </Buton>
        )}
      </Kap>
    </AcilirMenuScroll>
  );
}
