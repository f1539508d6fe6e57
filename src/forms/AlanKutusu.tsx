import type { ReactNode } from 'react';
import { Dugme } from '../ui/Dugme';

type Props = {
  className?: string;
  /** Puts the caret into the field, or opens the choice. */
  odakla?: () => void;
  disabled?: boolean;
  children?: ReactNode;
};

/** The box around a field: one line of text is lower than a fingertip, so its edges answer as well. */
export const AlanKutusu = ({ className, odakla, disabled, children }: Props) => (
  <Dugme
    accessible={false}
    noAccess
    noButtonRole
    className={className}
    onPress={disabled ? undefined : odakla}
    noPress={!odakla}
  >
    {children}
  </Dugme>
);
