/*
 * Renders a text input whose text is held in state here, and offers its owner a set of commands
 * through islemRef. Typing and setValue both run through degisti, which records the text, renders
 * it and tells the owner. The refs beside the state hold the newest text, the selection and a
 * caret still to be placed, so commands can read them between renders. Inside a sheet another
 * input component is used, and the automatic and commanded focus are switched off.
 */
import { memo, type Ref, useEffect, useLayoutEffect, useRef } from 'react';
import { type StyleProp, TextInput, type TextStyle } from 'react-native';
import { blurHooksInput, focusHooksInput, refiObjYap } from '../base/odak';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { imleciKoy } from '../device/input/imlec';
import { MenuYaziAlani } from '../device/input/menuYaziAlani';
import { yaziAlaniStili } from '../device/input/yaziAlaniStili';
import { useAcilirMenuIsIc } from '../links/page/AcilirMenuIcContext';
import { getStyleRenkler } from '../style/getStyleRenkler';
import { useMevcutTema } from '../style/temaContext';
import { useGetStyle } from '../style/useGetStyle';
import type { InputFieldProps } from './inputProps';
import { useAlanYazisi } from './useAlanYazisi';

// Android adds its own padding where there is none, and begins a text in the middle of a high field.
const tekSatirli = { padding: 0 };
const cokSatirli = { padding: 0, verticalAlign: 'top' } as const;

function InputFieldHam({
  value,
  initialValue,
  onChangeText,
  onFocus,
  onBlur,
  onSubmitEditing,
  onKeyPress,
  returnKeyType = 'done',
  autoCapitalize = 'sentences',
  fontSize = 16,
  cokluSatir = false,
  sayi = false,
  tipSifre = false,
  disabled = false,
  placeholder,
  autoFocus = false,
  autoFocusNative = false,
  noWidthFull,
  className = '',
  islemRef,
  inputRef,
  nativeScrollEnabled,
  accessTitle,
}: InputFieldProps) {
  const { isMenuIci } = useAcilirMenuIsIc();
  const kendiRefi = useRef<unknown>(null);
  const ref = inputRef ?? kendiRefi;
  // A given initialValue is shown first even if value differs from it.
  const [yazi, setYazi] = useAlanYazisi(value, initialValue ?? value);
  // Read by getValue and getSelection; it is written in degisti as well, so two commands in a row
  // see each other's text before React has rendered.
  const sonYazi = useRef(yazi);
  const secim = useRef<{ start: number; end: number }>(undefined);
  const geceMi = useMevcutTema() === 'gece';

  const bekleyenImlec = useRef<number | undefined>(undefined);
  // The caret can be placed only once the field holds the new text, so this waits for the render
  // but runs before it is painted. The pending position is cleared first, so that later typing
  // does not send the caret back to it.
  useLayoutEffect(() => {
    sonYazi.current = yazi;
    const yer = bekleyenImlec.current;
    bekleyenImlec.current = undefined;
    if (yer !== undefined) imleciKoy(ref.current, yer);
  }, [yazi, ref]);

  const degisti = useNonReactiveCallback((yeni: string, imlec?: number) => {
    if (imlec !== undefined) {
      bekleyenImlec.current = imlec;
      // The phone may not report a caret that it did not move itself.
      secim.current = { start: imlec, end: imlec };
    }
    sonYazi.current = yeni;
    setYazi(yeni);
    onChangeText?.(yeni);
  });

  // The commands read refs when they are called, so they need not be assigned again at each
  // keystroke.
  useEffect(() => {
    if (!refiObjYap(islemRef)) return;
    Object.assign(islemRef.current, {
      focus: () => {
        // In a sheet this command does nothing, so a caller may use it without knowing where the
        // field stands.
        if (!isMenuIci) focusHooksInput(ref);
      },
      blur: () => blurHooksInput(ref),
      getValue: () => sonYazi.current,
      // Until the reader has put the caret somewhere it stands behind the text.
      getSelection: () =>
        secim.current ?? { start: sonYazi.current.length, end: sonYazi.current.length },
      setValue: degisti,
    });
  }, [islemRef, isMenuIci, ref, degisti]);

  // Reads autoFocus when the effect runs, without making it a dependency: switching the prop on
  // later does not by itself move the caret.
  const ilkOdak = useNonReactiveCallback(() => {
    if (autoFocus && !isMenuIci) focusHooksInput(ref);
  });
  useEffect(() => ilkOdak(), [ilkOdak]);

  const classlar = [
    'font bg-transparent',
    !noWidthFull && 'w-full',
    `text-${fontSize}`,
    disabled ? 'text-silik-v2' : 'text-siyah',
    cokluSatir && 'max-h-70',
    className,
  ];
  const { style } = useGetStyle({
    classlar: classlar.filter(Boolean).join(' '),
    ozelStil: yaziAlaniStili,
  });
  // isMenuIci has to stay the same while the field is mounted: a change of component type remounts
  // the input and loses its focus.
  const Alan = isMenuIci ? MenuYaziAlani : TextInput;
  return (
    <Alan
      ref={ref as Ref<never>}
      style={[cokluSatir ? cokSatirli : tekSatirli, style as StyleProp<TextStyle>]}
      value={yazi}
      onChangeText={(yeni) => degisti(yeni)}
      onFocus={onFocus}
      onBlur={onBlur}
      onSubmitEditing={onSubmitEditing}
      onKeyPress={onKeyPress}
      onSelectionChange={
        islemRef &&
        (({ nativeEvent }) => {
          // Kept in a ref, so moving the caret causes no render; it is tracked only for owners
          // that pass islemRef.
          secim.current = nativeEvent.selection;
        })
      }
      placeholder={placeholder}
      placeholderTextColor={geceMi ? getStyleRenkler.textSilikV3Gece : getStyleRenkler.textSilikV3}
      keyboardAppearance={geceMi ? 'dark' : 'light'}
      multiline={cokluSatir}
      submitBehavior={cokluSatir ? 'newline' : 'blurAndSubmit'}
      scrollEnabled={nativeScrollEnabled}
      secureTextEntry={tipSifre}
      editable={!disabled}
      keyboardType={sayi ? 'numeric' : 'default'}
      returnKeyType={returnKeyType}
      autoCapitalize={autoCapitalize}
      // The phone would "correct" user names and addresses as the reader leaves the field.
      autoCorrect={autoCapitalize !== 'none'}
      autoFocus={autoFocusNative && !isMenuIci}
      accessibilityLabel={accessTitle}
    />
  );
}

/** One text field with the app's look. The text lives in it; a new `value` replaces it. */
export const InputField = memo(InputFieldHam);
export { InputField as InputField_Eski };
