/*
 * Draws one row of a form. The column's type picks a drawing function from a table, and each
 * function gets the same prepared record: the column, its value as text, the props of the frame
 * and a change handler bound to the column. What the reader enters goes up through degisti, and
 * the new value comes back down as deger. The row holds no value of its own.
 */
import { memo, type ReactNode, type RefObject } from 'react';
import { objectEsitMi } from '../../base/objectEsitMi';
import { InputIcerik } from '../content/InputIcerik';
import { InputDateV3 } from '../date/InputDateV3';
import { Input } from '../Input';
import { InputCheckbox } from '../InputCheckbox';
import { InputKap } from '../InputKap';
import { InputRecaptcha } from '../InputRecaptcha';
import { IslevdenCiz } from '../IslevdenCiz';
import type { AramaIcerigi } from '../search/AramaItem';
import { InputSelectV2 } from '../select/InputSelectV2';
import type { FormV2Sutun } from './formV2Sutun';

type Props = {
  sutun: FormV2Sutun;
  deger: unknown;
  /** The records that an "icerikSec" column starts with. */
  secili?: AramaIcerigi[];
  sira: number;
  disabled: boolean;
  loading: boolean;
  degisti: (sutun: FormV2Sutun, deger: string, secililer?: AramaIcerigi[]) => void;
  enter: (sira: number) => void;
  alanRefi: (ad: string) => RefObject<unknown>;
  /** Why a column shows what can't be sent. */
  alanHatasi: (ad: string, mesaj: string) => void;
};

type Satir = Omit<Props, 'sutun'> & {
  s: FormV2Sutun;
  /**
   * The value as text: null and undefined become an empty text, 0 becomes "0".
   */
  yazi: string;
  kap: Pick<
    FormV2Sutun,
    'baslik' | 'bilgi' | 'bilgiTuru' | 'baseStyle' | 'childrenBaseClassName'
  > & {
    baseClassName: string;
    required: boolean;
    disabled: boolean;
  };
  onChangeText: (deger: string, secililer?: AramaIcerigi[]) => void;
};

/**
 * Draws "ic" columns, and any type that the table below doesn't list.
 */
const cerceve = ({ s, kap: { baseClassName, baseStyle, ...kap } }: Satir) => (
  <InputKap {...kap} className={baseClassName} style={baseStyle}>
    {s.ic}
  </InputKap>
);

const cizimler: Record<string, (satir: Satir) => ReactNode> = {
  // The enter key moves on, or sends the form from the last row; in a multi-line field it does
  // neither. The column's own ref goes before the form's, the same order in which useFormV2 looks
  // for the field to focus.
  text: ({ s, yazi, kap, onChangeText, sira, enter, alanRefi }) => (
    <Input
      {...kap}
      baslikNoTekSatir={!!kap.baseStyle}
      value={yazi}
      onChangeText={onChangeText}
      placeholder={s.placeholder}
      maxUzunluk={s.maxUzunluk}
      autoFocus={s.autoFocus}
      autoCapitalize={s.autoCapitalize}
      cokluSatir={s.cokluSatir}
      tipSifre={s.secureTextEntry}
      fontSize={s.fontSize}
      sayi={s.sayi}
      returnKeyType={s.returnKeyType ?? (s.cokluSatir ? 'next' : undefined)}
      onSubmitEditing={() => !s.cokluSatir && enter(sira)}
      inputFieldRef={s.inputRef ?? alanRefi(s.sutun ?? '')}
    />
  ),
  select: ({ s, yazi, kap, onChangeText }) => (
    <InputSelectV2
      {...kap}
      noTekSatir={!!kap.baseStyle}
      value={yazi}
      onChangeText={onChangeText}
      values={s.values}
      placeholder={s.placeholder}
    />
  ),
  // Gets the raw value, since false as text would be "false", which is no longer a false value.
  checkbox: ({ deger, kap, onChangeText }) => (
    <InputCheckbox
      className={kap.baseClassName}
      baslik={kap.baslik}
      initialValue={deger}
      onChangeText={onChangeText}
      disabled={kap.disabled}
    />
  ),
  // The message is filed under the column's name, and kaydet refuses to send while one of them
  // isn't empty. An empty message lifts the block.
  dateV3: ({ s, yazi, kap: { bilgiTuru: _, ...kap }, onChangeText, alanHatasi }) => (
    <InputDateV3
      {...kap}
      onHata={(mesaj) => alanHatasi(s.sutun ?? '', mesaj)}
      value={yazi}
      onChangeText={onChangeText}
      minDate={s.minDate}
      maxDate={s.maxDate}
    />
  ),
  // Starts from the chosen records instead of the text, and reports the records along with the
  // ids.
  icerikSec: ({ s, kap, secili, onChangeText }) => (
    <InputIcerik
      {...kap}
      turu={s.turu}
      limit={s.limit}
      placeholder={s.placeholder}
      secili={secili}
      onChangeText={onChangeText}
    />
  ),
  captcha: ({ kap: { baslik: _, baseStyle: _stil, ...kap }, loading, onChangeText }) => (
    <InputRecaptcha {...kap} loading={loading} onChangeText={onChangeText} />
  ),
  component: ({ s }) => <IslevdenCiz ciz={() => s.component?.()} />,
};

/**
 * An explicit type wins. A column with both `component` and `ic` is drawn by `component`, and "ic"
 * has no entry in the table, which leads it to the plain frame.
 */
const turuBul = (s: FormV2Sutun) =>
  s.type ?? ((s.component && 'component') || (s.ic ? 'ic' : 'text'));

function FormV2SatirHam({ sutun: s, ...satir }: Props) {
  // The value lives in the form, so leaving out the row doesn't lose it.
  if (s.hidden) return null;
  const ciz = cizimler[turuBul(s)] ?? cerceve;
  // Called as a plain function, not mounted as a component. A drawing function must therefore use
  // no hooks itself: they would count as hooks of this row and change with the column's type.
  return ciz({
    ...satir,
    s,
    yazi: String(satir.deger ?? ''),
    kap: {
      baslik: s.baslik,
      bilgi: s.bilgi,
      bilgiTuru: s.bilgiTuru,
      baseClassName: s.baseClassName ?? 'mb-2',
      baseStyle: s.baseStyle,
      childrenBaseClassName: s.childrenBaseClassName,
      required: !!s.required,
      disabled: satir.disabled || !!s.disabled,
    },
    onChangeText: (deger, secililer) => satir.degisti(s, deger, secililer),
  });
}

/** A column of a form, drawn by its type. The columns are new records in each drawing, mostly with the same content. */
export const FormV2Satir = memo(FormV2SatirHam, objectEsitMi);
