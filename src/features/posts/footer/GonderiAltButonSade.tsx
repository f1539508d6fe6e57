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
  /** Stands after the count where the row has room for it. */
  sayiTitle?: string;
  /** A bar under the icon. */
  oneCikar?: boolean;
  /** A red dot. */
  nokta?: boolean;
};

// The row's own spacing above and below belongs to the finger.
const dokunmaPayi = { top: 12, bottom: 6 };
const boy = `h-${gonderiButonHeightSpacing}`;
const kutu = `${boy} flex-row flex-center shrink-1 hover:bg-button-hover active:bg-button-selected`;

function GonderiAltButonSadeHam({ sayiTitle, oneCikar, nokta, ...p }: Props) {
  const { IkonR, styles, uxTuru, onPress } = p;
  const m = useCeviri('ortak');
  const bosluk = useDarMi() ? '1_5' : '2_5';
  const sayi = uxTuru !== 'gonderiDetay' && altButonSayisi(p, m);
  const { altButonSayiSize, altButonRenkler, rounded } = styles;
  const color = altButonRengi(p, altButonRenkler.normalRenk);
  const titleVarMi = !!sayi && !!sayiTitle;
  return (
    <Dugme
      className={`${kutu} ph-${bosluk} rounded-${rounded}${titleVarMi ? ' grow-1 max-w-40' : ''}`}
      onPress={onPress}
      noPress={!onPress}
      disabled={p.disabled}
      accessTitle={altButonEtiketi(p, m.sayiEtiketi)}
      noAccess={p.noAccess}
      baseRef={p.icRef}
      hitSlop={dokunmaPayi}
    >
      <IkonR fontSize={altButonIkonu(p)} fontSizeForHeight={altButonSayiSize} color={color} />
      {!!sayi && (
        <Yazi fm fontSize={altButonSayiSize} color={color} className="ml-1 mr-0_5">
          {sayi}
        </Yazi>
      )}
      {titleVarMi && (
        // The word has what the row leaves it. Too long for that, it goes to a second line, which is cut off. The empty
        // box before it makes that hold on phones, too: they would squeeze a word that stands alone.
        <Kap
          className={`${boy} w-1 ml-eksi-1 grow-1 flex-row flex-wrap items-center overflow-hidden`}
        >
          <Kap className={`${boy} w-1`} />
          <Yazi fm fontSize={altButonSayiSize} color={color} className="ml-0_5">
            {sayiTitle}
          </Yazi>
        </Kap>
      )}
      {oneCikar && <Kap className="absolute bottom-0_5 left-2_5 w-4 h-0_5 rounded-full bg-mavi" />}
      {nokta && <Kap className="absolute top-eksi-1 right-2 wh-1_5 rounded-full bg-kirmizi" />}
    </Dugme>
  );
}

/** A button under a post: an icon and its count. */
export const GonderiAltButonSade = memo(GonderiAltButonSadeHam);
