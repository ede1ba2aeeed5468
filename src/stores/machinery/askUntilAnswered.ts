import { when } from 'mobx';

import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { wait } from '#/foundation/utils/wait';

import { watchReset } from './defineStore';

const FIRST_PAUSE = 2000;
const LONGEST_PAUSE = 30_000;

/** By what they are about. A newer question replaces the older one. */
const openQuestions = new Map<string, () => Promise<boolean>>();

/**
 * After a change whose answer was lost, nobody knows what the back end holds. So `ask` runs again and again until it
 * resolves to true, or the user logs out.
 */
export async function askUntilAnswered(thing: string, ask: () => Promise<boolean>): Promise<void> {
  const { userStore, appState } = storeRegistry;
  const hasLoggedOut = watchReset(userStore);
  const question = () => ask();
  openQuestions.set(thing, question);
  const isOpen = () => openQuestions.get(thing) === question && !hasLoggedOut();

  for (let pause = FIRST_PAUSE; isOpen() && !(await ask()); pause = Math.min(2 * pause, LONGEST_PAUSE)) {
    await wait(pause);
    await when(() => appState.isConnected);
  }
}
