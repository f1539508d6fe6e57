import { useTazeDene } from '../../api/useTazeDene';
import type { YerineProps } from '../HataSiniri';
import { MesajYaz } from './MesajYaz';
import { Yukleniyor } from './Yukleniyor';

/** In the place of views that could not be drawn. */
export function HataMesaji({ yenidenCiz }: YerineProps) {
  const [suruyorMu, tazeDene] = useTazeDene(yenidenCiz);
  return suruyorMu ? <Yukleniyor /> : <MesajYaz butonOnPress={tazeDene} />;
}
