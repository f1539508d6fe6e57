import type { AccessibilityActionEvent, AccessibilityActionInfo } from 'react-native';
import { metni } from '../base/metni';

export type ErisimProps = {
  /** Read aloud by the screen reader. */
  accessTitle?: string;
  accessTitleAciklama?: string;
  noAccess?: boolean;
  nativeAccessibilityActions?: AccessibilityActionInfo[];
  nativeOnAccessibilityAction?: (olay: AccessibilityActionEvent) => void;
};

/** Android closes the app over a label that is no text. */
export const erisimYazisi = (baslik: unknown) => metni(baslik) || undefined;

/** Label, hint and actions of a container, as the toolkit takes them. */
export const erisimOzellikleri = ({
  accessTitle,
  accessTitleAciklama,
  noAccess,
  nativeAccessibilityActions,
  nativeOnAccessibilityAction,
}: ErisimProps) => ({
  accessibilityLabel: noAccess ? undefined : erisimYazisi(accessTitle),
  accessibilityHint: noAccess ? undefined : accessTitleAciklama,
  accessible: noAccess ? false : undefined,
  focusable: noAccess ? false : undefined,
  accessibilityActions: nativeAccessibilityActions,
  onAccessibilityAction: nativeOnAccessibilityAction,
});
