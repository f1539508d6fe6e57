import { memo } from 'react';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { Dugme } from '../../../ui/Dugme';
import { type AltButonProps, altButonEtiketi, altButonIkonu, altButonRengi } from './altButonProps';
import { ButonSayi } from './ButonSayi';

function GonderiAltButonDikeySadeHam(p: AltButonProps) {
  const { IkonR, sayi, styles, onPress } = p;
  const { sayiEtiketi } = useCeviri('ortak');
  const { altButonSayiSize, butonBaseClassName } = styles;
  // Over the video or, on a wide window, beside it: on black by day, too.
  const color = altButonRengi(p, 'beyaz-gunduz');
  return (
    <Dugme
      className={butonBaseClassName}
      onPress={onPress}
      noPress={!onPress}
      disabled={p.disabled}
      accessTitle={altButonEtiketi(p, sayiEtiketi)}
      noAccess={p.noAccess}
      baseRef={p.icRef}
    >
      <IkonR fontSize={altButonIkonu(p)} fontSizeForHeight={altButonSayiSize} color={color} />
      {nu(sayi) > 0 && (
        <ButonSayi
          sayi={sayi}
          sayiTitle={p.sayiTitle}
          color={color}
          altButonSayiSize={altButonSayiSize}
          className=""
        />
      )}
    </Dugme>
  );
}

/** A button in the column beside a full-height post. */
export const GonderiAltButonDikeySade = memo(GonderiAltButonDikeySadeHam);
