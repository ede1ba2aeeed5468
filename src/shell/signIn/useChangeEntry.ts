import { use } from 'react';

import type { AppLoginProps } from './AppLoginScreen';
import { LoginContext } from './LoginContext';

/** Leads from the one-time password to where the number or address was entered. */
export function useChangeEntry({ navigation, route }: AppLoginProps) {
  const { goToEntry } = use(LoginContext);
  const { defaultBackScreen } = route.params ?? {};
  return () =>
    defaultBackScreen ? navigation.navigate(defaultBackScreen, undefined, { merge: true }) : goToEntry();
}
