import { createContext, useState } from 'react';

export type LoginPage = '' | 'otpView' | 'newUserView' | 'selectPreferLanguage';

export interface PreferredLanguage {
  key: string;
  name: string;
}

/** What the back end says of a number or address. All of it is sent back with the one-time password. */
export interface LoginReply {
  name?: string | null;
  preferredLanguage?: PreferredLanguage | null;
  [field: string]: unknown;
}

export interface LoginState {
  /** Empty for the first page of the flow. */
  page: LoginPage;
  /** The pages to go back to, the latest first. */
  navigationStack: readonly LoginPage[];

  phoneNumber: string;
  /** With its plus sign. */
  countryCode: string;
  countryFlag: string;
  /** The one-time password, as far as it is typed. */
  code: string;
  name: string;
  email: string;
  preferredLanguage: PreferredLanguage | null;

  /** The back end has no name for the number. */
  isNewUser: boolean;
  loginResponse: LoginReply | null;
  /** The id of a one-time password that went out by e-mail. */
  globalLoginResponce: string | null;
  /** The password was right: the user is signed in. */
  continueToApp: boolean;

  campaign: string;
  /** The region of the trip that the user came from. */
  regionCode: string;
}

const emptyState: LoginState = {
  page: '',
  navigationStack: [],
  phoneNumber: '',
  countryCode: '',
  countryFlag: '',
  code: '',
  name: '',
  email: '',
  preferredLanguage: null,
  isNewUser: false,
  loginResponse: null,
  globalLoginResponce: null,
  continueToApp: false,
  campaign: '',
  regionCode: '',
};

type Change = Partial<LoginState> | ((state: LoginState) => Partial<LoginState>);

function createOperations(change: (change: Change) => void) {
  return {
    updatePhoneNumber: (phoneNumber: string) => change({ phoneNumber }),
    updateCountryCode: (countryCode: string) => change({ countryCode }),
    updateCountryFlag: (countryFlag: string) => change({ countryFlag }),
    updateCode: (code: string) => change({ code }),
    updateName: (name: string) => change({ name }),
    updateEmail: (email: string) => change({ email }),
    updateNewUser: (isNewUser: boolean) => change({ isNewUser }),
    updatePreferredLanguage: (preferredLanguage: PreferredLanguage) => change({ preferredLanguage }),
    updateLoginResponse: (loginResponse: LoginReply | null) => change({ loginResponse }),
    globalUserLoginResponse: (globalLoginResponce: string | null) => change({ globalLoginResponce }),
    setContinueToApp: () => change({ continueToApp: true }),

    goTo: (page: LoginPage) =>
      change((state) => ({ page, navigationStack: [state.page, ...state.navigationStack] })),
    stepBack: () =>
      change(({ navigationStack: [page = '', ...navigationStack] }) => ({ page, navigationStack })),
    goToEntry: () => change({ page: '', navigationStack: [] }),
  };
}

/** What the pages of one login screen share. Outside a login screen it is empty, and nothing changes it. */
export const LoginContext = createContext({ ...emptyState, ...createOperations(() => undefined) });

export function useLoginState(initial: Partial<LoginState>) {
  const [state, setState] = useState<LoginState>(() => ({
    ...emptyState,
    countryCode: '+91',
    countryFlag: '🇮🇳',
    ...initial,
  }));
  const [operations] = useState(() =>
    createOperations((change) =>
      setState((old) => ({ ...old, ...(typeof change === 'function' ? change(old) : change) })),
    ),
  );
  return { ...state, ...operations };
}
