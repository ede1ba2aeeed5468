import { AccessibilityInfo } from 'react-native';

/** Speaks to those who use a screen reader, and shows nothing. */
export function announce(text: string): void {
  AccessibilityInfo.announceForAccessibility(text);
}
