/*
 * Draws the comment that came inside a post's record. Replying doesn't happen in place: it goes
 * through a link that carries the post, the comment and the wish to focus the reply field.
 */
import { memo } from 'react';
import { useLinkGonderiYorum } from '../../../links/useLinkGonderiYorum';
import type { Gonderi } from '../../../records/gonderi';
import { Dugme } from '../../../ui/Dugme';
import { Yorum } from './Yorum';
import { YorumDuzenleyici } from './YorumDuzenleyici';

/**
 * Stands outside the component, so each drawing passes on the same function.
 */
const hicbirSey = () => {};

function GonderiYorumAltHam({ veri }: { veri: Gonderi }) {
  const yorumLinki = useLinkGonderiYorum();
  // Comes after the hook, because React needs the same hooks to run at each drawing.
  if (!veri.yorum) return null;
  return (
    <YorumDuzenleyici>
      {/* Takes the presses that would otherwise open the post. */}
      <Dugme className="bg-ana" onPress={hicbirSey} noButtonRole>
        <Yorum
          yorum={veri.yorum}
          tekliYorum
          gonderiUyeId={veri.uye?.id}
          gonderi={veri}
          onPressYanitla={(yorum) => yorumLinki({ gonderi: veri, yorum, yanitYazFocus: true })}
        />
      </Dugme>
    </YorumDuzenleyici>
  );
}

/** The comment shown with a post. */
export const GonderiYorumAlt = memo(GonderiYorumAltHam);
