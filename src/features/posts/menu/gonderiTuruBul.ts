import type { Gonderi } from '../../../records/gonderi';

/** The kind of a post; a book review is a comment on a book. */
export const gonderiTuruBul = ({ turu, turualt }: Gonderi) =>
  turu !== 'yorumlar' ? turu : turualt === 'kitaplar' ? 'inceleme' : undefined;
