import type { ReactElement } from 'react';
import { nu } from '../../../base/nu';
import type { EkranIzle } from '../../../lists/listeTurleri';
import type { Gonderi } from '../../../records/gonderi';
import type { GonderiStyle } from '../gonderiStyleBul';
import { GonderiOneriGizle } from '../hide/GonderiOneriGizle';
import { useGonderiAnalizGonder } from '../reports/useGonderiAnalizGonder';

type Props = {
  gonderi?: Gonderi;
  isOnEkran?: boolean;
  ekranIzle?: EkranIzle;
  styles: GonderiStyle;
  uxYer?: string;
};

/** The place of a post on its own page, which opens for nobody who may not see it. */
export const KENDI_SAYFASI = 'gonderi';

const BOS = <></>;
// Lists from which a member can hide a post.
const gizlenebilenYerler = new Set([
  'akis',
  'videolar',
  'kisaVideolar',
  'takiplerListe',
  'takiplerKanal',
  'populer',
]);

/** What stands in the place of a post that isn't drawn; nothing when it is. */
export function useGonderiKok({
  gonderi,
  isOnEkran,
  ekranIzle,
  styles,
  uxYer,
}: Props): ReactElement | null {
  useGonderiAnalizGonder({ gonderi, isOnEkran, ekranIzle });
  if (!gonderi?.uye || gonderi.gizleRender) return BOS;
  const { yer = '', oneriGizle, isArsiv, isArsivGizlendi } = gonderi;
  if (nu(oneriGizle) && gizlenebilenYerler.has(yer)) {
    return yer === 'kisaVideolar' ? BOS : <GonderiOneriGizle gonderi={gonderi} styles={styles} />;
  }
  const gizliMi = nu(isArsiv) && nu(isArsivGizlendi) && yer !== 'arsiv';
  return gizliMi && uxYer !== KENDI_SAYFASI ? BOS : null;
}
