/**
 * Gives screens the metadata components they name, each taking its props and returning null.
 * Nothing is computed from the props, so a screen can render them anywhere without changing its
 * layout.
 */
type SeoProps = {
  title?: string;
  aciklama?: string;
  canonical?: string;
  resim?: string;
};

// The site's pages carry metadata; the app's screens name theirs all the same and draw nothing.
export const Seo = (_props: SeoProps) => null;
export const Seo_Eski = (_props: Omit<SeoProps, 'resim'>) => null;
export const SeoTitle = (_props: { children?: string }) => null;
/**
 * The very same function as SeoTitle, so a change to one is a change to both.
 */
export const SeoTitle_Eski = SeoTitle;
export const ListeSeo = (_props: { dataRef?: unknown }) => null;
export const AramaSonuclariSeo = (_props: {
  canonical?: string;
  bolum?: string;
  baslik?: string;
  sirala?: string;
}) => null;
export const OkurSeo = (_props: {
  okur?: unknown;
  bolum?: string;
  sirala?: string;
  okurRef?: unknown;
  okurDegisim?: unknown;
  defaultSirala?: string;
  json?: unknown;
}) => null;
export const GonderiIncelemeSeo = (_props: { gonderi?: unknown }) => null;
/**
 * Unlike its neighbours it takes no props.
 */
export const AltTabWeb = () => null;
