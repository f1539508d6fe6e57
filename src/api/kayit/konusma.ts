/** A conversation, as rows and links know it. */
export type Konusma = {
  konusmaid: string | number;
  renderTuru?: string;
  /** "1": archived. */
  arsiv?: string | number;
  /** "1": a request from a reader whom the member doesn't follow. */
  diger?: string | number;
};
