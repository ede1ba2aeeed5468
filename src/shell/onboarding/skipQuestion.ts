import { rootStore } from '#/stores/rootStore';

/** Remembers which of the first questions was skipped last. */
export function skipQuestion(routeName: string): void {
  void rootStore.welcomeStateStore.patchWelcomeState('skippedAt', routeName);
}
