import { when } from 'mobx';

import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { wait } from '#/foundation/utils/wait';

import { watchReset } from './defineStore';
import { rememberTrip } from './trips';

const FIRST_PAUSE = 2000;
/** Who has refused for so long won't answer at all. */
const LONGEST_PAUSE = 5 * 60_000;

/** By what they are about. A newer question replaces the older one. */
const openQuestions = new Map<string, () => Promise<boolean>>();

/**
 * Loads what the back end holds, for example after a change whose answer was lost. `ask` runs again, with growing
 * pauses, until it resolves to true. What it changes belongs to the trip that is selected now.
 */
export async function askUntilAnswered(thing: string, ask: () => Promise<boolean>): Promise<void> {
  const { userStore, appState } = storeRegistry;
  const hasLoggedOut = watchReset(userStore);
  const inItsTrip = rememberTrip();
  const question = () => inItsTrip(ask);
  openQuestions.set(thing, question);
  const isOpen = () => openQuestions.get(thing) === question && !hasLoggedOut();

  for (let pause = FIRST_PAUSE; isOpen() && !(await question()) && pause <= LONGEST_PAUSE; pause *= 2) {
    await wait(pause);
    await when(() => appState.isConnected);
  }
}
