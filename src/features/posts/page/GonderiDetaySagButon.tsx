/*
 * Puts the post's menu into the top bar, styled for the detail page and placed in the flow of the
 * bar.
 */
import type { Gonderi } from '../../../records/gonderi';
import { GonderiMenuBase } from '../menu/GonderiMenuBase';
import { useGonderiStyle } from '../useGonderiStyle';

const UX_TURU = 'gonderiDetay';

/** The post's menu in the page's top bar. */
export function GonderiDetaySagButon({ gonderi }: { gonderi?: Gonderi }) {
  const styles = useGonderiStyle(UX_TURU);
  // Comes after the style hook, which must run on each render; without an id there is no menu.
  if (!gonderi?.id) return null;
  return (
    <GonderiMenuBase
      gonderi={gonderi}
      uxTuru={UX_TURU}
      isAbsolute={false}
      styles={styles}
      resimGenislik={styles.profilResim}
    />
  );
}
