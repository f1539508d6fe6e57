/*
 * Draws the follow button of a topic and tells the rest of the app when its state changes.
 */
import { useSetDataDegisim } from '../../api/useSetDataDegisim';
import { useCeviri } from '../../lang/useCeviri';
import type { Konu } from '../../records/konu';
import { ApiButon } from '../../ui/button/ApiButon';
import type { ButonSize } from '../../ui/button/butonBicimleri';
import { Kap } from '../../ui/Kap';

type Props = {
  konu: Konu;
  size?: ButonSize;
  className?: string;
};

export function KonuTakipButon({ konu, size = 'small', className = '' }: Props) {
  const m = useCeviri('konular');
  const degisimYayinla = useSetDataDegisim();
  return (
    <Kap className={`flex-row items-center ${className}`}>
      <ApiButon
        size={size}
        config={{
          url: 'konuTakipEt',
          ekApiProps: { id: konu.id },
          isActive: konu.isTakip,
          normalProps: { baslik: m.takipEt, onPressMesaj: m.takipEtMesaj },
          activeProps: { baslik: m.takip, onPressMesaj: m.takipMesaj },
          // Lists holding this topic take the new state from this announcement. Without it, a
          // reused row would show the old isTakip on its return.
          onButonChanged: (isTakip) => degisimYayinla('konu', { id: konu.id, isTakip }),
          // Looks the topic up by seo_adi, whereas the follow request itself names it by id.
          onCevapsiz: (kayitOku) => kayitOku('konu', 'konu', { seo_adi: konu.seo_adi }),
        }}
      />
    </Kap>
  );
}
