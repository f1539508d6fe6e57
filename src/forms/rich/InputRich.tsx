/*
 * Joins the toolbar, the editor and an optional debug view into one rich-text field. The toolbar
 * and the outside `focus` both reach the editor through `editorRef`, and the written markup comes
 * back through `onChange`. The field is uncontrolled: `initialValue` only starts it.
 */
import { memo, type RefObject, useEffect, useRef, useState } from 'react';
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import { refiObjYap } from '../../base/odak';
import { getStyleRenkler as r } from '../../style/getStyleRenkler';
import { useMevcutTema } from '../../style/temaContext';
import { useYukseklikHam } from '../../style/useWindowSizes';
import { Kap } from '../../ui/Kap';
import { InputRichDebug, inputRichDebug } from './InputRichDebug';
import { type EditorIslemleri, RichTextEditor } from './RichTextEditor';
import { RichToolbar } from './RichToolbar';

type Props = {
  /** Hears the text with its markup; the empty text when nothing is written. */
  onChange?: (html: string) => void;
  placeholder?: string;
  /** Taken once. */
  initialValue?: string;
  /** Gets `focus`. */
  islemRef?: RefObject<unknown>;
};

const debugVarMi = derlemeBilgileri.beta && inputRichDebug;
/**
 * Built once, so a theme keeps the same object between renders. The editor sends its colours to
 * the page again when this object changes.
 */
const renkler = {
  gunduz: { backgroundColor: r.ana, color: r.text, placeholderColor: r.textSilikV3 },
  gece: { backgroundColor: r.anaGece, color: r.textGece, placeholderColor: r.textSilikV3Gece },
};

function InputRichHam({ onChange, placeholder, initialValue, islemRef }: Props) {
  const tema = useMevcutTema();
  const minHeight = useYukseklikHam() * 0.8;
  const [html, setHtml] = useState('');
  const editorRef = useRef<EditorIslemleri>(null);
  useEffect(() => {
    const ref = islemRef as RefObject<object | null> | undefined;
    if (!refiObjYap(ref)) return;
    // Adds to the object in the ref instead of replacing it, so the owner's other members stay.
    // The editor is looked up at the call, not when the effect runs.
    Object.assign(ref.current, { focus: () => editorRef.current?.focusContentEditor() });
  }, [islemRef]);
  return (
    <Kap className="w-full gap-1">
      <RichToolbar editorRef={editorRef} />
      <RichTextEditor
        islemRef={editorRef}
        placeholder={placeholder}
        initialContentHTML={initialValue}
        editorStyle={renkler[tema]}
        style={{ marginHorizontal: -5, minHeight }}
        onChange={(yeni) => {
          // Kept for the debug view alone; without it, typing does not render this component
          // again.
          if (debugVarMi) setHtml(yeni);
          onChange?.(yeni);
        }}
      />
      {debugVarMi && <InputRichDebug html={html} />}
    </Kap>
  );
}

/** A text with bold and italic parts. */
export const InputRich = memo(InputRichHam);
