/*
 * Draws the like button of a post with its icon, count and spoken label. useGonderiBegen supplies
 * the liked state, the number and the press handler, and useSimdiBegenildi decides whether a liked
 * post gets IkonBegenBuyur or the plain filled heart. The layout follows uxTuru, and memo skips a
 * redraw while the props stay the same.
 */
import { memo, useState } from 'react';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import type { Gonderi } from '../../../records/gonderi';
import { IkonMtBegenBos, IkonMtBegenDolu } from '../../../ui/icon/ikonlar';
import type { GonderiIslemRef } from '../card/GonderiIslemRef';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';
import { GonderiAltButonDikeySade } from './GonderiAltButonDikeySade';
import { GonderiAltButonSade } from './GonderiAltButonSade';
import { IkonBegenBuyur } from './IkonBegenBuyur';
import { useGonderiBegen } from './useGonderiBegen';

type Props = {
  gonderi: Gonderi;
  butonDisable: boolean;
  gonderiIslemRef: GonderiIslemRef;
  gonderiStyle: GonderiStyle;
  uxTuru: UxTuru;
};

/** Liked while it was on show; a post that comes already liked is not. */
function useSimdiBegenildi(id: string, begenildi: boolean) {
  // Kept beside React's own state: a row that gets another post would else be drawn twice.
  'use no memo';
  // One object that is changed in place and never replaced, so writing to it during render does
  // not trigger another render.
  const [son] = useState(() => ({ id, begenildi, simdi: false }));
  // The same id going from false to true sets simdi to true. Another id that arrives liked sets it
  // to false, and so does taking a like back.
  if (son.id !== id || son.begenildi !== begenildi) {
    son.simdi = son.id === id && begenildi;
    son.id = id;
    son.begenildi = begenildi;
  }
  return son.simdi;
}

function BegeniButonHam({ gonderi, butonDisable, gonderiIslemRef, gonderiStyle, uxTuru }: Props) {
  const m = useCeviri('ortak');
  const { begenildi, begeniSayisi, disabled, begenOnPress } = useGonderiBegen(
    gonderi,
    gonderiIslemRef,
    butonDisable,
  );
  const simdiBegenildi = useSimdiBegenildi(String(gonderi.id), begenildi);
  // With begeniSayisi 5 and arti1Sayisi 2 the button shows 7; a missing arti1Sayisi adds 0.
  const sayi = begeniSayisi + (nu(gonderi.arti1Sayisi) || 0);
  const title = begenildi ? m.begenmektenVazgec : m.begen;
  const DoluIkon = simdiBegenildi ? IkonBegenBuyur : IkonMtBegenDolu;
  const Buton = uxTuru === 'dikey' ? GonderiAltButonDikeySade : GonderiAltButonSade;
  return (
    <Buton
      IkonR={begenildi ? DoluIkon : IkonMtBegenBos}
      ikonFontSize={gonderiStyle.altIkonlar.begen}
      accessTitle={`${title} (${m.begeniSayisiEtiketi}: ${m.numberToWords(sayi)})`}
      sayi={sayi}
      active={begenildi}
      disabled={disabled}
      onPress={begenOnPress}
      styles={gonderiStyle}
      uxTuru={uxTuru}
    />
  );
}

/** The heart under a post. */
export const BegeniButon = memo(BegeniButonHam);
