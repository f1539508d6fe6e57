import { memo } from 'react';
import { platformBilgileri } from '../../../base/config/platformBilgileri';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkGeriGit } from '../../../links/useLinkGeriGit';
import { useMevcutTema, useTemaDegistir } from '../../../style/temaContext';
import { Dugme } from '../../../ui/Dugme';
import { IkonMtCarpi, IkonMtGeceModuBos, IkonMtGeceModuDolu } from '../../../ui/icon/ikonlar';
import type { IkonTuru } from '../../../ui/icon/ikonProps';
import { Kap } from '../../../ui/Kap';

export type UstButon = {
  Ikon: IkonTuru;
  ikonFontSize?: number;
  onPress: () => void;
  accessTitle?: string;
  disabled?: boolean;
};

// White icons over a white page.
const zemin = { backgroundColor: 'rgba(0, 0, 0, 0.4)' };

type Props = {
  isSlider?: boolean;
  ustButonlar?: UstButon[];
  /** Several pictures are being taken: all by day, or all by night. */
  temaKilitli?: boolean;
};

function EkranGoruntusuUstButonlarHam({ isSlider, ustButonlar = [], temaKilitli }: Props) {
  const { kapat, ekranGoruntusu } = useCeviri('ortak');
  const geriGit = useLinkGeriGit();
  const geceMi = useMevcutTema() === 'gece';
  const temaDegistir = useTemaDegistir();
  const butonlar: UstButon[] = [
    { Ikon: IkonMtCarpi, ikonFontSize: 28, onPress: () => geriGit(), accessTitle: kapat },
    {
      Ikon: geceMi ? IkonMtGeceModuDolu : IkonMtGeceModuBos,
      // Only the running app: the member's setting stays.
      onPress: () => temaDegistir(geceMi ? 'gunduz' : 'gece'),
      accessTitle: geceMi ? ekranGoruntusu.gunduz : ekranGoruntusu.gece,
      disabled: temaKilitli,
    },
    ...ustButonlar,
  ];
  const tekliBosluk = platformBilgileri.androidP ? 'pt-safe' : 'pt-4';
  // Over several pages lies their progress bar.
  const ustBosluk = isSlider ? 'pt-safe mt-2' : tekliBosluk;
  return (
    <Kap
      className={`absolute right-3 top z-index-5 items-center gap-2 pointer-events-box-none ${ustBosluk}`}
    >
      {butonlar.map(({ Ikon, ikonFontSize = 24, onPress, accessTitle, disabled }, sira) => (
        <Dugme
          // biome-ignore lint/suspicious/noArrayIndexKey: the buttons keep their places, a switch changes only its icon
          key={sira}
          className="wh-10 rounded-full flex-center active:opacity-50__i"
          style2={zemin}
          accessTitle={accessTitle}
          disabled={disabled}
          onPress={onPress}
        >
          <Ikon fontSize={ikonFontSize} fontSizeForHeight={24} color="beyaz-gunduz" />
        </Dugme>
      ))}
    </Kap>
  );
}

/** Closes the picture's screen, turns day into night, and whatever else a screen offers. */
export const EkranGoruntusuUstButonlar = memo(EkranGoruntusuUstButonlarHam);
