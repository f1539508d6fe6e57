import { useIsBpMobile } from '../../style/useWindowSizes';
import { gonderiStyleBul, type UxTuru } from './gonderiStyleBul';

/** The sizes and spacings that every part of a post takes. */
export const useGonderiStyle = (uxTuru: UxTuru = 'normal') =>
  gonderiStyleBul(uxTuru, useIsBpMobile());
