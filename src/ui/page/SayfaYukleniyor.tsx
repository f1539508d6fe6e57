/*
 * Gives the spinner a box with a height, which it fills and centres itself in.
 */
import { Kap } from '../Kap';
import { Yukleniyor } from './Yukleniyor';

export const SayfaYukleniyor = (_props: { seoTitle?: string }) => (
  <Kap>
    <Kap className="h-100vh-eksi-ust-yukseklik">
      <Yukleniyor />
    </Kap>
  </Kap>
);
