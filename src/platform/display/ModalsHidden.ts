import { createContext } from 'react';

/** Set around a screen while its modals, which stand above all screens, would cover what isn't theirs. */
export const ModalsHidden = createContext(false);
