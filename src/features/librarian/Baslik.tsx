/*
 * Draws a section heading with an optional line of information under it and an optional button at
 * its right. Flags take away margins, the button or the larger size, so a caller names only what
 * differs from the usual look. The button lies over the box by absolute position, which is why the
 * title gets right padding whenever there is one.
 */
import type { ReactNode } from 'react';
import { useCeviri } from '../../lang/useCeviri';
import type { BasmaEylemi } from '../../ui/basmaEylemi';
import { Dugme } from '../../ui/Dugme';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';

type Props = {
  baslik?: string;
  children?: ReactNode;
  hTuru?: 'h1' | 'h2' | 'h3';
  noHFontSize?: boolean;
  dugmeBaslik?: string;
  dugmePress?: BasmaEylemi;
  noDugme?: boolean;
  bilgi?: string;
  noMT?: boolean;
  noPH?: boolean;
  className?: string;
};

/** The heading of a section in the librarians' and moderators' screens. */
export function Baslik(p: Props) {
  const { TumunuGor } = useCeviri('ortak');
  // Only `h1` changes the size here; `h2`, `h3` and no `hTuru` at all give the same 18 points.
  const buyukMu = p.hTuru === 'h1' && !p.noHFontSize;
  // Either a label or a handler is enough for a button, and a handler alone gets the shared
  // `TumunuGor` label. `noDugme` wins over both.
  const dugmeVarMi = !p.noDugme && (!!p.dugmeBaslik || !!p.dugmePress);
  const classlar = [
    !p.noMT && 'mt-5',
    'mb-2',
    !p.noPH && 'ph-4',
    'min-h-5 justify-center',
    p.className,
  ];
  return (
    <Kap className={classlar.filter(Boolean).join(' ')}>
      <Kap className={`w-full${p.bilgi ? '' : ' mb-2'}${dugmeVarMi ? ' pr-29' : ''}`}>
        <Yazi fb fontSize={buyukMu ? 24 : 18} className={buyukMu ? 'leading-24' : 'leading-20'}>
          {p.baslik || p.children}
        </Yazi>
      </Kap>
      {!!p.bilgi && (
        <Kap className="mt-1 mb-2">
          <Yazi fontSize={12} className="leading-16">
            {p.bilgi}
          </Yazi>
        </Kap>
      )}
      {dugmeVarMi && (
        <Dugme
          className="absolute top right-4 max-w-25 rounded-3 flex-center overflow-hidden active:opacity-50"
          onPress={p.dugmePress}
          hitSlop={10}
        >
          <Yazi active fm fontSize={14} textCenter>
            {p.dugmeBaslik || TumunuGor}
          </Yazi>
        </Dugme>
      )}
    </Kap>
  );
}
