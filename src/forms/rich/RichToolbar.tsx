/*
 * Draws a button for each default action and marks those that hold at the cursor. It knows nothing
 * of the text itself: a press sends the action to the editor, the page switches the format and
 * reports the selection, and the listener registered here updates the marks.
 */
import { type RefObject, useEffect, useState } from 'react';
import { useCeviri } from '../../lang/useCeviri';
import { Dugme } from '../../ui/Dugme';
import { Scroll } from '../../ui/Scroll';
import { Yazi } from '../../ui/Yazi';
import { defaultActions, type RichAction } from './editorMesaji';
import type { EditorIslemleri } from './RichTextEditor';

type Props = { editorRef: RefObject<EditorIslemleri | null>; disabled?: boolean };

/**
 * Maps each action to the key of its translated label, so a new action needs an entry here.
 */
const basliklar = { bold: 'kalin', italic: 'egik' } as const;

/** The buttons above a rich text. */
export function RichToolbar({ editorRef, disabled = false }: Props) {
  const { inputRich } = useCeviri('ortak');
  const [secililer, setSecililer] = useState<RichAction[]>([]);
  // Returns the unregister function as the effect's cleanup. The ref is already filled although
  // the editor comes after the toolbar, because React sets imperative handles before it runs
  // effects like this one.
  useEffect(() => editorRef.current?.registerToolbar(setSecililer), [editorRef]);
  return (
    <Scroll
      horizontal
      scrollCubukGizle
      className="h-8 rounded-2 bg-button-hover"
      contentClassName="ph-2"
    >
      {defaultActions.map((eylem) => {
        const secili = secililer.includes(eylem);
        return (
          <Dugme
            key={eylem}
            className="h-8 ph-3 flex-center"
            disabled={disabled}
            onPress={() => editorRef.current?.sendAction({ type: eylem, name: 'result' })}
          >
            <Yazi fm={secili} color={disabled ? 'silik-v2' : secili ? 'siyah' : 'silik'}>
              {inputRich[basliklar[eylem]]}
            </Yazi>
          </Dugme>
        );
      })}
    </Scroll>
  );
}
