import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';

import { useAskingOnBack } from '#/foundation/navigation/askingScreens';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { showAlert } from '#/foundation/utils/showAlert';

export const askToDiscard = (onDiscard: () => void, onKeep?: () => void): void =>
  showAlert('Discard your changes?', 'The changes to your route haven’t been saved.', [
    { text: 'Keep editing', style: 'cancel', onPress: onKeep },
    { text: 'Discard', style: 'destructive', onPress: onDiscard },
  ]);

/** Asks before going back drops the edits. Returns the way to leave without being asked. */
export function useLeaveQuestion(hasEdits: boolean) {
  const navigation = useNavigation();
  const isDone = useRef(false);

  usePreventRemove(hasEdits, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    // Only going back is held up, not a logout or a link.
    if (isDone.current || (action.type !== 'GO_BACK' && action.type !== 'POP')) return leave();
    askToDiscard(() => navigation.isFocused() && leave());
  });
  useAskingOnBack(hasEdits);

  return async function finish() {
    isDone.current = true;
    await untilFocused(navigation);
    navigation.goBack();
  };
}
