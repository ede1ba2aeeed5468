import { CONSTANT_journalFailureMessages } from '#/foundation/constants/uiTexts';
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

/** The dialog stays when a message about another trip opens behind it. */
export function confirmDeletion(texts: DeletionTexts, remove: () => Promise<void>): void {
  const inItsTrip = rememberTrip();
  showAlert(texts.header, texts.message, [
    { text: texts.confirm, style: 'destructive', onPress: () => void inItsTrip(remove) },
    { text: texts.cancel },
  ]);
}
