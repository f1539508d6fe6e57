import type { AccessibilityActionEvent, AccessibilityActionInfo } from 'react-native';

export type ErisimProps = {
  /** Read aloud by the screen reader. */
  accessTitle?: string;
  accessTitleAciklama?: string;
  noAccess?: boolean;
  nativeAccessibilityActions?: AccessibilityActionInfo[];
  nativeOnAccessibilityAction?: (olay: AccessibilityActionEvent) => void;
};

/** Label, hint and actions of a container, as the toolkit takes them. */
export const erisimOzellikleri = ({
  accessTitle,
  accessTitleAciklama,
  noAccess,
  nativeAccessibilityActions,
  nativeOnAccessibilityAction,
}: ErisimProps) => ({
  accessibilityLabel: noAccess ? undefined : accessTitle,
  accessibilityHint: noAccess ? undefined : accessTitleAciklama,
  accessible: noAccess ? false : undefined,
  focusable: noAccess ? false : undefined,
  accessibilityActions: nativeAccessibilityActions,
  onAccessibilityAction: nativeOnAccessibilityAction,
});
