import { memo } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { useDarMi } from '../../../style/useWindowSizes';
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { gonderiButonHeightSpacing } from '../gonderiStyleBul';
import {
  type AltButonProps,
  altButonEtiketi,
  altButonIkonu,
  altButonRengi,
  altButonSayisi,
} from './altButonProps';

type Props = AltButonProps & {
  /** A bar under the icon. */
  oneCikar?: boolean;
  /** A red dot. */
  nokta?: boolean;
};

// The row's own spacing above and below belongs to the finger.
const dokunmaPayi = { top: 12, bottom: 6 };
const kutu = `h-${gonderiButonHeightSpacing} flex-row flex-center shrink-1 hover:bg-button-hover active:bg-button-selected`;

function GonderiAltButonSadeHam({ oneCikar, nokta, ...p }: Props) {
  const { IkonR, styles, uxTuru, onPress } = p;
  const m = useCeviri('ortak');
  const bosluk = useDarMi() ? '1_5' : '2_5';
  const sayi = altButonSayisi(p, m);
  const { altButonSayiSize, altButonRenkler, rounded } = styles;
  const color = altButonRengi(p, altButonRenkler.normalRenk);
  return (
    <Dugme
      className={`${kutu} ph-${bosluk} rounded-${rounded}`}
      onPress={onPress}
      noPress={!onPress}
      disabled={p.disabled}
      accessTitle={altButonEtiketi(p, m.sayiEtiketi)}
      noAccess={p.noAccess}
      baseRef={p.icRef}
      hitSlop={dokunmaPayi}
    >
      <IkonR fontSize={altButonIkonu(p)} fontSizeForHeight={altButonSayiSize} color={color} />
      {uxTuru !== 'gonderiDetay' && !!sayi && (
        <Yazi fm tekSatir fontSize={altButonSayiSize} color={color} className="ml-1 mr-0_5">
          {sayi}
        </Yazi>
      )}
      {oneCikar && <Kap className="absolute bottom-0_5 w-4 h-0_5 rounded-full bg-mavi" />}
      {nokta && <Kap className="absolute top-eksi-1 right-2 wh-1_5 rounded-full bg-kirmizi" />}
    </Dugme>
  );
}

/** A button under a post: an icon and its count. */
export const GonderiAltButonSade = memo(GonderiAltButonSadeHam);
