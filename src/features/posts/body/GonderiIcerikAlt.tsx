import { memo } from 'react';
import type { Gonderi } from '../../../records/gonderi';
import { OkumaHedefiGoster } from '../../goals/OkumaHedefiGoster';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';
import { GonderiAlintilama } from './GonderiAlintilama';
import { GonderiKitap } from './GonderiKitap';
import { incelemeMi } from './gonderiMetni';

type Props = {
  veri: Gonderi;
  styles: GonderiStyle;
  uxTuru: UxTuru;
  isOnEkran?: boolean;
  isOnEkranaYakin?: boolean;
  onHedefiDuzenle?: () => void;
  onHedefiKaldir?: () => void;
};

function GonderiIcerikAltHam({
  veri,
  styles,
  uxTuru,
  isOnEkran,
  isOnEkranaYakin,
  ...hedef
}: Props) {
  const { turu, alt } = veri;
  // These draw their book themselves.
  if (turu === 'sozler' || incelemeMi(veri)) return null;
  if (turu === 'okumalar') return <GonderiKitap veri={veri} style={styles} />;
  if (alt?.gonderi_alintilamalar) {
    // A quoted post doesn't show what it quotes.
    if (uxTuru === 'minimal') return null;
    return (
      <GonderiAlintilama
        veri={veri}
        styles={styles}
        isOnEkran={isOnEkran}
        isOnEkranaYakin={isOnEkranaYakin}
      />
    );
  }
  if (turu === 'okuma_hedefleri' && alt?.okuma_hedefleri) {
    return <OkumaHedefiGoster veri={alt.okuma_hedefleri} styles={styles} {...hedef} />;
  }
  return null;
}

/** What hangs on a post, below its text: a book, a quoted post, a goal. */
export const GonderiIcerikAlt = memo(GonderiIcerikAltHam);
