import { useAskingOnBack } from '#/foundation/navigation/askingScreens';
import type { Navigation } from '#/foundation/navigation/ScreenProps';
import { useBackButton } from '#/foundation/navigation/useBackButton';

import { confirmLeaving } from './confirmLeaving';

/**
 * Returns a screen's way back, for its header. As long as something would be lost, it asks before, and so does the
 * phone's own button.
 */
export function useConfirmedBack(
  wouldLose: boolean,
  texts: Parameters<typeof confirmLeaving>[0],
  navigation: Pick<Navigation, 'isFocused' | 'goBack'>,
  leave: () => void = () => navigation.goBack(),
) {
  function goBack() {
    if (wouldLose) confirmLeaving(texts, navigation);
    else leave();
  }
  useBackButton(wouldLose, goBack);
  useAskingOnBack(wouldLose);
  return goBack;
}
