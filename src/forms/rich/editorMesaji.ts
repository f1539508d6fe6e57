/** What a toolbar button does to the text. */
export type RichAction = 'bold' | 'italic';
export const defaultActions: RichAction[] = ['bold', 'italic'];

/** Colours of the page. */
export type EditorStili = {
  backgroundColor: string;
  color: string;
  caretColor?: string;
  placeholderColor?: string;
};

/** What the app tells the editor's page. */
export type EditorKomutu =
  | { type: 'content'; name: 'setHtml' | 'setPlaceholder'; data: string }
  | { type: 'content'; name: 'setDisable'; data: boolean }
  | { type: 'content'; name: 'setStil'; data: EditorStili }
  | { type: 'content'; name: 'focus' }
  | { type: 'init' }
  | { type: RichAction; name: 'result' };

/** What the page tells the app. */
export type EditorHaberi =
  | { type: 'CONTENT_CHANGE' | 'LINK_TOUCHED'; data: string }
  | { type: 'SELECTION_CHANGE'; data: RichAction[] }
  /** In points. */
  | { type: 'OFFSET_HEIGHT' | 'OFFSET_Y'; data: number }
  | { type: 'CONTENT_FOCUSED' | 'CONTENT_BLUR'; data?: undefined };

const veriler: Record<EditorHaberi['type'], (data: unknown) => boolean> = {
  CONTENT_CHANGE: (data) => typeof data === 'string',
  LINK_TOUCHED: (data) => typeof data === 'string',
  SELECTION_CHANGE: Array.isArray,
  OFFSET_HEIGHT: Number.isFinite,
  OFFSET_Y: Number.isFinite,
  CONTENT_FOCUSED: () => true,
  CONTENT_BLUR: () => true,
};

/** Reads a message of the page. Pasted content could send some too, so its shape is checked. */
export function haberiOku(metin: string): EditorHaberi | undefined {
  try {
    const haber = JSON.parse(metin) as EditorHaberi | null;
    const gecerliMi = !!haber && Object.hasOwn(veriler, haber.type);
    return gecerliMi && veriler[haber.type](haber.data) ? haber : undefined;
  } catch {
    return undefined;
  }
}
