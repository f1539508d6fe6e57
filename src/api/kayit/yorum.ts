import type { Okur } from './okur';

/** A comment. */
export type Yorum = {
  id: string | number;
  eskiId?: string | number;
  uye?: Partial<Okur>;
  /** The reply shown with the comment. */
  yanit?: Partial<Yorum>;
  /** True: removed, and drawn no more. */
  gizleRender?: boolean;
  renderTuru?: string;
};
