import type { ReactNode } from 'react';
import { Modal } from 'react-native';

type Props = {
  children: ReactNode;
  androidOnPressBackButton?: () => void;
  /** Draws the children in place. */
  onlyWeb?: boolean;
};

/** A transparent layer over the whole app. */
export function BodyDiv({ children, androidOnPressBackButton, onlyWeb = false }: Props) {
  if (onlyWeb) return children;
  return (
    <Modal transparent visible onRequestClose={androidOnPressBackButton}>
      {children}
    </Modal>
  );
}
