/*
 * Hosts a web page that edits rich text and exchanges JSON messages with it. Commands go down
 * through `sendAction`; news comes up to `mesajGeldi`, which keeps the markup, height and cursor
 * position and passes them on to the props and the toolbar. Once the page has loaded, `yuklendi`
 * sends it the present state. Refs hold what no drawing depends on.
 */
import { type RefObject, use, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard, type StyleProp, TextInput, View, type ViewStyle } from 'react-native';
import { useEffectOnlyUpdate } from '../../base/etkiler';
import { consoleLog } from '../../base/log/consoleLog';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { SayfaGorunumu } from '../../device/sharing/SayfaGorunumu';
import type { SayfaGorunumuProps } from '../../device/sharing/sayfaGorunumuTuru';
import { ImlecGostericiContext } from '../../ui/ImlecGostericiContext';
import { type EditorKomutu, type EditorStili, haberiOku, type RichAction } from './editorMesaji';
import { editorSayfasi } from './editorSayfasi';

export type EditorIslemleri = {
  /** Puts the cursor into the text, with the keyboard. */
  focusContentEditor: () => void;
  sendAction: (komut: EditorKomutu) => void;
  /** Tells which actions hold where the cursor is, until the function that it returns is called. */
  registerToolbar: (dinleyen: (secililer: RichAction[]) => void) => () => void;
};

type Props = {
  islemRef: RefObject<EditorIslemleri | null>;
  style?: StyleProp<ViewStyle>;
  placeholder?: string;
  initialContentHTML?: string;
  initialFocus?: boolean;
  disabled?: boolean;
  initialHeight?: number;
  editorStyle: EditorStili;
  onChange?: (html: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  onLink?: (adres: string) => void;
  onHeightChange?: (yukseklik: number) => void;
  /** Hears how far down the cursor stands, from the top of what holds the editor. */
  onCursorPosition?: (y: number) => void;
};

// A page can't open the keyboard by itself: a field that nobody sees does it first.
const gizliAlan = { position: 'absolute', width: 1, height: 1, left: -999, bottom: -999 } as const;

/** Hosts the page in which a text with markup is edited. */
export function RichTextEditor(props: Props) {
  const { islemRef, style, placeholder = '', disabled = false, initialHeight = 0 } = props;
  // Built once from the first colours. Later ones are sent as `setStil`, so the page's source does
  // not change under somebody who is writing.
  const [sayfa] = useState(() => editorSayfasi(props.editorStyle));
  const [yukseklik, setYukseklik] = useState(initialHeight);
  const sayfaRef: SayfaGorunumuProps['islemRef'] = useRef(null);
  const alanRef = useRef<TextInput>(null);
  // The newest markup known here: the initial text at first, then the data of each CONTENT_CHANGE.
  const html = useRef(props.initialContentHTML ?? '');
  const kapRef = useRef<View>(null);
  const ust = useRef(0);
  const imleciGoster = use(ImlecGostericiContext);
  // One set for the life of the component, so listeners come and go without a render.
  const [dinleyenler] = useState(() => new Set<(secililer: RichAction[]) => void>());

  // Without a page in the ref the command is dropped, not queued; `yuklendi` therefore sends the
  // whole state.
  const sendAction = useNonReactiveCallback((komut: EditorKomutu) =>
    sayfaRef.current?.gonder(JSON.stringify(komut)),
  );
  const focusContentEditor = useNonReactiveCallback(() => {
    // Once only: a second time would take the keyboard from the text that is being written.
    if (!Keyboard.isVisible()) {
      // The native field raises the keyboard, then the page takes the focus over. In the other
      // order the hidden field would end up with it.
      alanRef.current?.focus();
      sayfaRef.current?.odakla();
    }
    sendAction({ type: 'content', name: 'focus' });
  });
  useImperativeHandle(
    islemRef,
    () => ({
      focusContentEditor,
      sendAction,
      // A new listener is not told the present state; it hears the next SELECTION_CHANGE.
      registerToolbar: (dinleyen) => {
        dinleyenler.add(dinleyen);
        return () => dinleyenler.delete(dinleyen);
      },
    }),
    [focusContentEditor, sendAction, dinleyenler],
  );

  const imlecY = useRef(0);
  const odaktaMi = useRef(false);
  // Runs when the cursor moves and again once the keyboard is up, which may cover a place that was
  // visible before. Without focus in the page it does nothing, as the keyboard then serves another
  // field. The view's place in the window and the cursor's place in the page are added: 300 and 45
  // give 345.
  const goster = useNonReactiveCallback(() => {
    if (!odaktaMi.current) return;
    kapRef.current?.measureInWindow((_x, y) => imleciGoster?.(y + imlecY.current));
  });
  useEffect(() => {
    const dinleme = Keyboard.addListener('keyboardDidShow', goster);
    return () => dinleme.remove();
  }, [goster]);

  const { editorStyle } = props;
  const renklendir = useNonReactiveCallback(() =>
    sendAction({ type: 'content', name: 'setStil', data: editorStyle }),
  );
  // Night may fall while somebody writes.
  useEffectOnlyUpdate(renklendir, [editorStyle]);

  // Has to stand on its own each time the page loads, since a new page knows nothing of the
  // earlier commands.
  const yuklendi = () => {
    // Also what was written before the phone threw the page away.
    if (html.current) sendAction({ type: 'content', name: 'setHtml', data: html.current });
    if (placeholder) sendAction({ type: 'content', name: 'setPlaceholder', data: placeholder });
    sendAction({ type: 'content', name: 'setDisable', data: disabled });
    renklendir();
    if (props.initialFocus && !disabled) sendAction({ type: 'content', name: 'focus' });
    // Makes the page start to report its height. Sent last, so that the first height already
    // counts the text that was filled in.
    sendAction({ type: 'init' });
  };

  const mesajGeldi = (metin: string) => {
    // Undefined for a malformed or unknown message, which then ends in `default` and is only
    // logged.
    const haber = haberiOku(metin);
    switch (haber?.type) {
      case 'CONTENT_CHANGE':
        // Stored before the prop hears of it, so the text is at hand if the page has to be filled
        // again.
        html.current = haber.data;
        return props.onChange?.(haber.data);
      case 'SELECTION_CHANGE':
        for (const dinleyen of dinleyenler) dinleyen(haber.data);
        return;
      case 'OFFSET_HEIGHT':
        if (haber.data === initialHeight) return;
        setYukseklik(haber.data);
        return props.onHeightChange?.(haber.data);
      case 'OFFSET_Y':
        // Kept because the keyboard's event calls `goster` later, without a new message from the
        // page.
        imlecY.current = haber.data;
        goster();
        // With the editor 120 below the top of its parent and the cursor 40 down the page, 160 is
        // reported. A sum of 0 or less is not.
        if (ust.current + haber.data > 0) props.onCursorPosition?.(ust.current + haber.data);
        return;
      case 'LINK_TOUCHED':
        return props.onLink?.(haber.data);
      case 'CONTENT_FOCUSED':
        odaktaMi.current = true;
        return props.onFocus?.();
      case 'CONTENT_BLUR':
        odaktaMi.current = false;
        return props.onBlur?.();
      default:
        consoleLog('Failed to parse message from webview');
    }
  };

  // Covers changes only; the first value is sent by `yuklendi`, when the page can listen.
  useEffectOnlyUpdate(
    () => sendAction({ type: 'content', name: 'setDisable', data: disabled }),
    [disabled],
  );

  return (
    <View
      ref={kapRef}
      style={[style, { height: yukseklik }]}
      onLayout={({ nativeEvent }) => {
        ust.current = nativeEvent.layout.y;
      }}
    >
      <SayfaGorunumu
        html={sayfa}
        baslik={placeholder}
        onMesaj={mesajGeldi}
        onYuklendi={yuklendi}
        islemRef={sayfaRef}
      />
      <TextInput ref={alanRef} style={gizliAlan} accessible={false} tabIndex={-1} />
    </View>
  );
}
