/*
 * Draws one line from `durum`: a text about saving and a label that depends on `yayindaMi` alone.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { Kap } from '../../../ui/Kap';
import { Label } from '../../../ui/page/Label';
import { Yazi } from '../../../ui/Yazi';
import type { BolumGorunumu } from './bolumKaydi';

/** Whether the chapter is published, and whether its words are saved. */
export function BolumDurumSatiri({ durum }: { durum: BolumGorunumu }) {
  const m = useCeviri('bolumler').hikayeBolumEkle;
  const { kaydedilmemisDegisikliklerBaslik } = useCeviri('ortak');
  const { id, yayindaMi, giden, sonHataMi } = durum;
  // The order of the checks matters. A published chapter gets no text, and a draft on its way goes
  // before an earlier failure, so a retry reads `kaydediliyor`. Without a failure, a chapter that
  // has no `id` yet stays blank instead of claiming to be saved.
  const kayitYazisi = () => {
    if (yayindaMi) return '';
    if (giden === 'taslak') return m.kaydediliyor;
    if (sonHataMi) return kaydedilmemisDegisikliklerBaslik;
    return id ? m.kaydedildi : '';
  };
  return (
    <Kap className="flex-row justify-end items-center gap-2">
      <Yazi fm fontSize={12}>
        {kayitYazisi()}
      </Yazi>
      <Label size="small" turu={yayindaMi ? 'yesil' : 'gri'}>
        {yayindaMi ? m.yayinda : m.taslak}
      </Label>
    </Kap>
  );
}
