/*
 * Draws one small line of a reader's details, with an icon looked up by name, the text and perhaps
 * a lock, and also the placeholder that stands in for it while loading. Both take the text size
 * from the same constants, so the rows keep about the same height when the real text arrives.
 */
import { nu } from '../../../../base/nu';
import type { Isaret } from '../../../../records/degerler';
import {
  IkonKilitBos,
  IkonMtDogumGunuBos,
  IkonMtEgitimBos,
  IkonMtGozBos,
  IkonMtHaritaBos,
  IkonMtKisiBos,
  IkonMtMeslekBos,
  IkonMtSaatGecmis,
  IkonMtSaatPlanlaBos,
} from '../../../../ui/icon/ikonlar';
import type { IkonTuru } from '../../../../ui/icon/ikonProps';
import { Kap } from '../../../../ui/Kap';
import { YaziYukleniyor } from '../../../../ui/page/YaziYukleniyor';
import { Yazi } from '../../../../ui/Yazi';
import { okurBlgiItemFntSize, okurBlgiItemIkonFntSize } from './okurBilgiOlculeri';

/**
 * The keys are the names that arrive in `icon`; two of them share the person icon. A missing or
 * unknown name finds nothing, and the line is then drawn without an icon.
 */
const ikonlar = new Map<string | undefined, IkonTuru>([
  ['dogum-gunu', IkonMtDogumGunuBos],
  ['cinsiyet', IkonMtKisiBos],
  ['egitim', IkonMtEgitimBos],
  ['gecmis', IkonMtSaatGecmis],
  ['goz', IkonMtGozBos],
  ['harita', IkonMtHaritaBos],
  ['meslek', IkonMtMeslekBos],
  ['saatBos', IkonMtSaatPlanlaBos],
  ['v3_profil_bos', IkonMtKisiBos],
]);

type Props = { icon?: string; yazi?: string; kilit?: Isaret };

/** One line of what a reader tells about themselves; with a lock, only some see it. */
export function OkurBilgilerItem({ icon, yazi, kilit }: Props) {
  const Ikon = ikonlar.get(icon);
  return (
    <Kap className="flex-row items-center gap-1 max-w-yuzde-90">
      {Ikon && (
        <Ikon silik fontSize={okurBlgiItemIkonFntSize} fontSizeForHeight={okurBlgiItemFntSize} />
      )}
      <Yazi silik fontSize={okurBlgiItemFntSize} className="shrink-1">
        {yazi}
      </Yazi>
      {!!nu(kilit) && <IkonKilitBos silik fontSize={10} />}
    </Kap>
  );
}

/**
 * The first bar takes the icon's place, the second the text's, in the width that the caller gives.
 */
export const OkurBilgilerItemLoading = ({ className }: { className: string }) => (
  <Kap className="flex-row items-center gap-1">
    <YaziYukleniyor fontSize={okurBlgiItemFntSize} className="w-4" />
    <YaziYukleniyor fontSize={okurBlgiItemFntSize} className={className} />
  </Kap>
);
