/*
 * Draws a heading with an optional button at its right and an optional line below. The small form
 * also drops the side padding, so the indent is left to the caller.
 */
import type { BasmaEylemi } from '../basmaEylemi';
import { Dugme } from '../Dugme';
import { Kap } from '../Kap';
import { Yazi } from '../Yazi';

type Props = {
  children?: string;
  bilgi?: string;
  sagDugmeBaslik?: string;
  sagDugmeOnPress?: BasmaEylemi;
  isSmall?: boolean;
  className?: string;
};

/** The heading of a section. */
export function BaslikV2({
  children,
  bilgi,
  sagDugmeBaslik,
  sagDugmeOnPress,
  isSmall = false,
  className = '',
}: Props) {
  // Both the text and the action are needed; either one alone draws no button.
  const sagDugme = !!sagDugmeOnPress && !!sagDugmeBaslik;
  // Beside a button the right padding is smaller, as the button brings its own ph-2.
  const yan = isSmall ? '' : `pl-4 ${sagDugme ? 'pr-2' : 'pr-4'} `;
  return (
    <Kap className={`${yan}pt-4 pb-2 ${className}`}>
      <Kap className="flex-row items-center justify-between">
        <Kap className="flex-1">
          <Yazi fb fontSize={isSmall ? 16 : 18}>
            {children}
          </Yazi>
        </Kap>
        {sagDugme && (
          <Dugme
            className="hover:bg-mavi-silik ml-2 active:bg-mavi-silik flex-center ph-2 pv-1 rounded-2"
            onPress={sagDugmeOnPress}
            hitSlop={8}
          >
            <Yazi color="mavi" fontSize={isSmall ? 12 : 14} fb={!isSmall} fm={isSmall}>
              {sagDugmeBaslik}
            </Yazi>
          </Dugme>
        )}
      </Kap>
      {!!bilgi && (
        <Yazi fontSize={isSmall ? 12 : 14} className="mt-1">
          {bilgi}
        </Yazi>
      )}
    </Kap>
  );
}
/**
 * The same component under a second name; a change reaches both.
 */
export { BaslikV2 as BaslikV2_Eski };
