import { Kap, type KapProps } from './Kap';

/** On the web site its title shows under the pointer. */
export const Tooltip = ({
  title: _title,
  isYavas: _isYavas,
  ...props
}: KapProps & { title?: string; isYavas?: boolean }) => <Kap {...props} />;
export { Tooltip as Tooltip_Eski };
