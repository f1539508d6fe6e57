/*
 * Chooses the top of a post card from uxTuru alone. The two compact layouts get one small header;
 * the others get a line of text, followed by either the 'ekranGoruntusu' header or the usual one.
 */
import type { LinkNesnesi } from '../../../links/LinkNesnesi';
import type { Gonderi } from '../../../records/gonderi';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';
import { GonderiUst } from '../header/GonderiUst';
import { GonderiUstEkranGoruntusu } from '../header/GonderiUstEkranGoruntusu';
import { GonderiUstMinimal } from '../header/GonderiUstMinimal';
import { GonderiUstYazi } from '../header/GonderiUstYazi';

type Props = {
  gonderi: Gonderi;
  uxTuru: UxTuru;
  uxYer?: string;
  styles: GonderiStyle;
  linkGonderi: LinkNesnesi;
};

/** Why a post stands here and who wrote it. */
export function GonderiKartUstu({ gonderi, uxTuru, uxYer, styles, linkGonderi }: Props) {
  // Returns before the line of text is reached, so uxYer and linkGonderi have no effect in these
  // two layouts. Of the rest, only the usual header takes the link.
  if (uxTuru === 'minimal' || uxTuru === 'yatay') {
    return <GonderiUstMinimal styles={styles} veri={gonderi} uxTuru={uxTuru} />;
  }
  return (
    <>
      <GonderiUstYazi styles={styles} gonderi={gonderi} uxYer={uxYer} uxTuru={uxTuru} />
      {uxTuru === 'ekranGoruntusu' ? (
        <GonderiUstEkranGoruntusu styles={styles} veri={gonderi} />
      ) : (
        <GonderiUst
          isAbsolute={false}
          styles={styles}
          linkGonderi={linkGonderi}
          uxTuru={uxTuru}
          veri={gonderi}
        />
      )}
    </>
  );
}
