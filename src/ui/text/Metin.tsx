import { memo } from 'react';
import { useKayitDurumu } from '../../base/useKayitDurumu';
import { Kap } from '../Kap';
import { Yazi } from '../Yazi';
import { yaziPropsToClassName } from '../yaziPropsToClassName';
import { MetinKisaltma } from './MetinKisaltma';
import { MetinOtomatikCeviri } from './MetinOtomatikCeviri';
import { type MetinParse, metinBosMu } from './metinParse';
import type { MetinProps, MetinVariant } from './metinProps';
import { useMetinRenderItem } from './useMetinRenderItem';

const kisaltMi = ({ isUzunKisaltma, isKisaKisaltma }: MetinParse, variant: MetinVariant) =>
  !!isUzunKisaltma ||
  (!!isKisaKisaltma && variant !== 'force-no-kisaltma') ||
  variant === 'force-kisalt' ||
  variant === 'force-az-kisalt';

function MetinHam({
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
  const [orjinalIstendi, setOrjinalIstendi] = useKayitDurumu(parse?.key, false);
  const renderItem = useMetinRenderItem({ onPressLink, fontSize, disableLink, tersLinkColor });

  const dilBilgisi = parse?.dilBilgisi;
  const isOrjinal = orjinalIstendi && !metinBosMu(dilBilgisi?.orjParse);
  const gosterilen = isOrjinal ? dilBilgisi?.orjParse : parse;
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
  const [ilk, ikinci] = gosterilen.parse ?? [];
  const metin = (
    <Yazi
      className={dilBilgisi ? classlar : `${classlar} w-full`}
      nativeSelectable={nativeSelectable}
    >
      {typeof ilk === 'string' && ikinci === undefined ? ilk : gosterilen.parse?.map(renderItem)}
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

/** A text written by members: mentions and addresses in it are links. */
export const Metin = memo(MetinHam);
