import { memo } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { Dugme } from '../../../ui/Dugme';
import { Yazi } from '../../../ui/Yazi';
import {
  type AltButonProps,
  altButonEtiketi,
  altButonIkonu,
  altButonRengi,
  altButonSayisi,
} from './altButonProps';

function GonderiAltButonDikeySadeHam(p: AltButonProps) {
  const { IkonR, styles, onPress } = p;
  const m = useCeviri('ortak');
  const sayi = altButonSayisi(p, m);
  const { altButonSayiSize, butonBaseClassName } = styles;
  // Over the video or, on a wide window, beside it: on black by day, too.
  const color = altButonRengi(p, 'beyaz-gunduz');
  return (
    <Dugme
      className={butonBaseClassName}
      onPress={onPress}
      noPress={!onPress}
      disabled={p.disabled}
      accessTitle={altButonEtiketi(p, m.sayiEtiketi)}
      noAccess={p.noAccess}
      baseRef={p.icRef}
    >
      <IkonR fontSize={altButonIkonu(p)} fontSizeForHeight={altButonSayiSize} color={color} />
      {!!sayi && (
        <Yazi fm tekSatir fontSize={altButonSayiSize} color={color}>
          {sayi}
        </Yazi>
      )}
    </Dugme>
  );
}

/** A button in the column beside a full-height post. */
export const GonderiAltButonDikeySade = memo(GonderiAltButonDikeySadeHam);
