// What befalls a traveller in more than one trial.
import { pass } from './fingers';
import { network } from './network';

/**
 * Builds moves that let time pass or switch the network: waiting turns seconds into milliseconds
 * for the clock, and the others flip the flag that later requests read.
 */
export const wait = (seconds: number, weight: number) => ({
  when: () => true,
  run: () => pass(seconds * 1000),
  weight,
});

const setOffline = (isOffline: boolean, weight: number) => ({
  when: () => network.isOffline !== isOffline,
  run: async () => void (network.isOffline = isOffline),
  weight,
});

export const networkMoves = {
  'lose the network': setOffline(true, 0.3),
  'find the network': setOffline(false, 2),
};
