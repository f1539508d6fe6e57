import { doluOgeler } from '../../../base/doluOgeler';
import { UyeAyarBase, type UyeAyarSatiri } from './UyeAyarBase';

type Props = { satirlar: unknown; soruldu?: number };

/** The settings of a reply, in their order; whatever else the service sent draws nothing. */
export const UyeAyarSatirlari = ({ satirlar, soruldu }: Props) =>
  doluOgeler(satirlar as UyeAyarSatiri[]).map((satir, sira) => (
    <UyeAyarBase key={satir.veri?.id ?? sira} veri={satir} soruldu={soruldu} />
  ));
