import { useMevcutTema } from '../../style/temaContext';
import { useGetStyle } from '../../style/useGetStyle';
import { classFromIkonProps, colorFromIkonClassName, type IkonProps } from './ikonProps';

/** What every icon draws with: its size, its colour and the style of its box. */
export function useIkonStyleNative(props: IkonProps) {
  const tema = useMevcutTema();
  return {
    width: props.fontSize ?? 16,
    colorIkon: colorFromIkonClassName(props, tema),
    getStyleNative: useGetStyle({ classlar: classFromIkonProps(props) }),
  };
}
