import {
  CONSTANT_journalBackConfirmation,
  CONSTANT_journalFailureMessages,
} from '#/foundation/constants/uiTexts';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { showAlert } from '#/foundation/utils/showAlert';
import type { DialogButton } from '#/platform/notices/dialog';
import { rememberTrip } from '#/stores/machinery/trips';

type Failure = Extract<keyof typeof CONSTANT_journalFailureMessages, `failedTo${string}`>;

interface DeletionTexts {
  header: string;
  message: string;
  confirm: string;
  cancel: string;
}

export function showFailure(failure: Failure, buttons?: DialogButton[]): void {
  showAlert(CONSTANT_journalFailureMessages.title, CONSTANT_journalFailureMessages[failure], buttons);
}

export function confirmLeaving(
  screen: keyof typeof CONSTANT_journalBackConfirmation,
  navigation: Navigation,
  onLeave?: () => void,
): void {
  const { title, message, negative, positive } = CONSTANT_journalBackConfirmation[screen];
  function leave() {
    // The alert comes with a delay, so two quick presses show two: the second must not close another screen.
    if (!navigation.isFocused()) return;
    onLeave?.();
    navigation.goBack();
  }
  showAlert(title, message, [{ text: negative, style: 'destructive', onPress: leave }, { text: positive }]);
}

/** The dialog stays when a message about another trip opens behind it. */
export function confirmDeletion(texts: DeletionTexts, remove: () => Promise<void>): void {
  const inItsTrip = rememberTrip();
  showAlert(texts.header, texts.message, [
    { text: texts.confirm, style: 'destructive', onPress: () => void inItsTrip(remove) },
    { text: texts.cancel },
  ]);
}
