import { Kap } from '../Kap';
import { classFromIkonProps, type IkonProps, replaceDotForClassName } from './ikonProps';

/** A grey disc in the place of an icon. */
export function IkonYukleniyor(props: IkonProps) {
  const cap = replaceDotForClassName(props.fontSizeForHeight || props.fontSize || 16, true);
  return (
    <Kap className={`flex-center rounded-full ${classFromIkonProps(props)}`}>
      <Kap className={`w-${cap} h-${cap} rounded-full bg-gri`} />
    </Kap>
  );
}
