/*
 * Sets the controls of a writer's story side by side: the chapter button, a publish button and the
 * menu. The publish button stands here only for a draft, while HikayemMenu has its publish row
 * only for a story that is not one, so the action is offered in one place at a time.
 */
import { nu } from '../../../base/nu';
import { Buton } from '../../../ui/button/Buton';
import type { ButonSize } from '../../../ui/button/butonBicimleri';
import { Kap } from '../../../ui/Kap';
import { type GosterilenYer, HikayemBolumButon } from './HikayemBolumButon';
import { type HikayemIslemProps, HikayemMenu } from './HikayemMenu';
import { useHikayeYayinla } from './useHikayeYayinla';

type Props = HikayemIslemProps & { gosterilenYer: GosterilenYer; size?: ButonSize };

/**
 * A component of its own, so that useHikayeYayinla is set up only where the button is drawn. Its
 * key is the story's id, which gives another story a fresh state.
 */
function YayinlaButonu({ item, yenile, size }: Props) {
  const { title, onPress, loading } = useHikayeYayinla({ item, onHikayeDegisti: yenile });
  return (
    <Buton size={size} loading={loading} onPress={onPress}>
      {title}
    </Buton>
  );
}

/** The buttons of a writer's story. */
export function HikayemButon(p: Props) {
  const { item, gosterilenYer, size = 'normal' } = p;
  const ortala = gosterilenYer === 'hikayemProfil' ? 'justify-center' : 'justify-start';
  return (
    <Kap className={`flex-row flex-wrap items-center gap-2 ${ortala}`}>
      <HikayemBolumButon item={item} gosterilenYer={gosterilenYer} butonSize={size} />
      {!!nu(item.isTaslak) && <YayinlaButonu key={item.id} {...p} size={size} />}
      <HikayemMenu item={item} yenile={p.yenile} onSilindi={p.onSilindi} size={size} />
    </Kap>
  );
}
