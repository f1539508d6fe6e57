/*
 * Shows the books a reader is in the middle of as a strip under a small heading, and nothing while
 * loading or when the count is 0. Each entry goes to `OkurSuAndaOkuduklariItem` with its position,
 * which places the lines between books.
 */
import { Fragment } from 'react';
import { doluOgeler } from '../../../../base/doluOgeler';
import { nu } from '../../../../base/nu';
import { useEkMetin } from '../../../../lang/useEkMetin';
import { Kap } from '../../../../ui/Kap';
import { Scroll } from '../../../../ui/Scroll';
import { Yazi } from '../../../../ui/Yazi';
import type { ProfilOkuru } from '../profilOkuru';
import { OkurSuAndaOkuduklariItem } from './OkurSuAndaOkuduklariItem';

/** The books that a reader has open now. */
export function OkurSunAndaOkuduklari({ okur, loading }: { okur: ProfilOkuru; loading: boolean }) {
  const ek = useEkMetin();
  // The count sent with the list, not the list's length, decides whether the strip shows and how
  // its heading reads: 1 gives the singular, 2 or more the plural.
  const sayi = nu(okur.suAndaOkuyor?.sayi);
  if (loading || !sayi) return null;
  // An entry without a book has no id, so its position serves as the key.
  return (
    <Kap className="gap-2 pt-1">
      <Yazi silik fontSize={11} style2={{ letterSpacing: 1 }}>
        {ek(sayi > 1 ? 'suAndaOkuduguKitaplar' : 'suAndaOkuduguKitap')}
      </Yazi>
      <Scroll horizontal scrollCubukGizle className="mr-eksi-4">
        <Kap className="flex-row pr-4">
          {doluOgeler(okur.suAndaOkuyor?.liste).map((item, index) => (
            <Fragment key={item.kitap?.id ?? index}>
              <OkurSuAndaOkuduklariItem isProfil item={item} index={index} />
            </Fragment>
          ))}
        </Kap>
      </Scroll>
    </Kap>
  );
}
