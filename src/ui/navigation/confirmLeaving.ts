import { CONSTANT_journalBackConfirmation } from '#/foundation/constants/uiTexts';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { showAlert } from '#/foundation/utils/showAlert';

/** Asks before a screen closes with what the traveller has typed or chosen on it. */
export function confirmLeaving(
  texts: keyof typeof CONSTANT_journalBackConfirmation,
  navigation: Pick<Navigation, 'isFocused' | 'goBack'>,
  onLeave?: () => void,
): void {
  const { title, message, negative, positive } = CONSTANT_journalBackConfirmation[texts];
  function leave() {
    // The alert comes with a delay, so two quick presses show two: the second must not close another screen.
    if (!navigation.isFocused()) return;
    onLeave?.();
    navigation.goBack();
  }
  showAlert(title, message, [{ text: negative, style: 'destructive', onPress: leave }, { text: positive }]);
}
