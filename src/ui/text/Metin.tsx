/*
 * Renders a parsed text by the lightest path that fits it. A text made of one string piece, with
 * no language details and no shortening, goes straight into a Yazi, so the link hooks behind
 * useMetinRenderItem don't run for it. Everything else goes through ParcaliMetin, which picks the
 * given pieces or the original ones, then hands them to MetinKisaltma or draws them whole.
 */
import { memo } from 'react';
import { useKayitDurumu } from '../../base/useKayitDurumu';
import { type MetinParse, metinBosMu } from '../../records/metinParse';
import { Kap } from '../Kap';
import { Yazi } from '../Yazi';
import { yaziPropsToClassName } from '../yaziPropsToClassName';
import { MetinKisaltma } from './MetinKisaltma';
import { MetinOtomatikCeviri } from './MetinOtomatikCeviri';
import type { MetinProps, MetinVariant } from './metinProps';
import { useMetinRenderItem } from './useMetinRenderItem';

/**
 * isUzunKisaltma wins over every variant: 'force-no-kisaltma' only silences isKisaKisaltma.
 * 'daha-uzun' and 'daha-kisa' don't cause shortening by themselves, they only pick the height once
 * a flag asks for it.
 */
const kisaltMi = ({ isUzunKisaltma, isKisaKisaltma }: MetinParse, variant: MetinVariant) =>
  !!isUzunKisaltma ||
  (!!isKisaKisaltma && variant !== 'force-no-kisaltma') ||
  variant === 'force-kisalt' ||
  variant === 'force-az-kisalt';

function ParcaliMetin({
  parse,
  variant = 'normal',
  onTamaminiOku,
  onDahaFazla,
  disabledShowMore,
  onPressLink,
  disableLink,
  tersLinkColor,
  nativeButonBgClassName = 'bg-ana',
  nativeSelectable,
  noSelect: _noSelect,
  ...yaziProps
}: MetinProps) {
  const fontSize = yaziProps.fontSize ?? 16;
  // Keyed by the parse passed in, not by the one shown, so the key stays the same when the reader
  // switches to the original.
  const [orjinalIstendi, setOrjinalIstendi] = useKayitDurumu(parse?.key, false);
  const renderItem = useMetinRenderItem({ onPressLink, fontSize, disableLink, tersLinkColor });

  const dilBilgisi = parse?.dilBilgisi;
  // An empty original is never shown, even if it was asked for: the text stays on parse.
  const isOrjinal = orjinalIstendi && !metinBosMu(dilBilgisi?.orjParse);
  const gosterilen = isOrjinal ? dilBilgisi?.orjParse : parse;
  // Has to stay below the hooks above, since React needs the same hooks to run on each render.
  if (!gosterilen || metinBosMu(gosterilen)) return null;

  const classlar = yaziPropsToClassName(yaziProps);
  const toggleOrjinal = () => setOrjinalIstendi(!isOrjinal);
  if (kisaltMi(gosterilen, variant)) {
    return (
      <MetinKisaltma
        parse={gosterilen}
        toggleOrjinal={toggleOrjinal}
        isOrjinal={isOrjinal}
        fontSize={fontSize}
        onDahaFazla={onDahaFazla}
        classlar={classlar}
        onTamaminiOku={onTamaminiOku}
        renderItem={renderItem}
        nativeButonBgClassName={nativeButonBgClassName}
        disabledShowMore={disabledShowMore}
        variant={variant}
        tersLinkColor={tersLinkColor}
        dilBilgisi={dilBilgisi}
        nativeSelectable={nativeSelectable}
      />
    );
  }
  const metin = (
    <Yazi
      className={dilBilgisi ? classlar : `${classlar} w-full`}
      nativeSelectable={nativeSelectable}
    >
      {gosterilen.parse?.map(renderItem)}
    </Yazi>
  );
  if (!dilBilgisi) return metin;
  return (
    <Kap className="w-full">
      <MetinOtomatikCeviri
        dilBilgisi={dilBilgisi}
        fontSize={fontSize}
        isOrjinal={isOrjinal}
        toggleOrjinal={toggleOrjinal}
      />
      {metin}
    </Kap>
  );
}

/** The whole text, if it is one plain run: most are, and need none of the links. */
function duzYazi({ parse, variant = 'normal' }: MetinProps) {
  // Language details need the translation row, so such a text is left to ParcaliMetin. ['Merhaba']
  // gives 'Merhaba', while ['a', 'b'] or a single link piece gives undefined.
  if (!parse || metinBosMu(parse) || parse.dilBilgisi || kisaltMi(parse, variant)) return;
  const [ilk, ikinci] = parse.parse ?? [];
  return typeof ilk === 'string' && ikinci === undefined ? ilk : undefined;
}

/** A text written by members: mentions and addresses in it are links. */
export const Metin = memo((p: MetinProps) => {
  const yazi = duzYazi(p);
  if (!yazi) return <ParcaliMetin {...p} />;
  return (
    <Yazi className={`${yaziPropsToClassName(p)} w-full`} nativeSelectable={p.nativeSelectable}>
      {yazi}
    </Yazi>
  );
});
