import {
  CONSTANT_journalAlertMessages,
  CONSTANT_journalFailureMessages,
} from '#/foundation/constants/uiTexts';
import { showAlert } from '#/foundation/utils/showAlert';
import type { DialogButton } from '#/platform/notices/dialog';
import { rememberTrip } from '#/stores/machinery/trips';

export type Failure = Extract<keyof typeof CONSTANT_journalFailureMessages, `failedTo${string}`>;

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

/** For texts that were changed elsewhere and here. Resolves to those that are to stay, or to nothing while undecided. */
export function askWhichTexts(): Promise<'own' | 'saved' | undefined> {
  const { header, message, replace, use, stay } = CONSTANT_journalAlertMessages.changedElsewhere;
  return new Promise((resolve) => {
    const buttons: DialogButton[] = [
      { text: replace, style: 'destructive', onPress: () => resolve('own') },
      { text: use, onPress: () => resolve('saved') },
      { text: stay, onPress: () => resolve(undefined) },
    ];
    showAlert(header, message, buttons, { onDismiss: () => resolve(undefined) });
  });
}
