import { InteractionManager } from 'react-native';

const LONGEST_TURN_MS = 50;

/**
 * A virtualised list waits for an idle callback before it renders further rows. A busy browser may never grant one,
 * and the list then ends after its first rows. With a deadline it waits for a timer instead.
 */
export function keepListsRendering(): void {
  InteractionManager.setDeadline(LONGEST_TURN_MS);
}
