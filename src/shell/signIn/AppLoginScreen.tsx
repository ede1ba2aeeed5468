import { usePreventRemove } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { use, useEffect } from 'react';

import { SCREEN_SPLASH } from '#/foundation/constants/routeNames';
import type { LoginPassThrough } from '#/foundation/navigation/LoginPassThrough';
import { navigationDispatcher } from '#/foundation/navigation/navigationService';
import { removeFromStack } from '#/foundation/navigation/removeFromStack';
import { FROM_WELCOME_FLOW, resetToExploreTab } from '#/foundation/navigation/resetActions';
import type { PlainRouteName } from '#/foundation/navigation/RouteParams';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { rootStore } from '#/stores/rootStore';
import type { Color } from '#/ui/primitives/StyleProps';

import { EmailLoginPager } from './EmailLoginPager';
import { LoginBackground } from './LoginBackground';
import { LoginContext, useLoginState, type LoginState } from './LoginContext';
import { LoginNavBar } from './LoginNavBar';
import { PhoneLoginPager } from './PhoneLoginPager';
import { PostLoginView } from './PostLoginView';

type Given = 'page' | 'phoneNumber' | 'countryCode' | 'countryFlag' | 'code' | 'name' | 'email';

export interface AppLoginParams {
  /** What the user has told another screen already. */
  defaultValue?: Partial<Pick<LoginState, Given>>;
  /** The login opens on the one-time password, and nobody has asked for one yet. */
  sendOtpOnOpen?: boolean;
  /** Where the user changes the number or address, instead of here. */
  defaultBackScreen?: PlainRouteName;
  backgroundGradient?: readonly [string, string];
  /** The text colour of the page with the one-time password. */
  textColor?: Color;
  passThrough?: LoginPassThrough;
  /** The region of the trip that the user came from. */
  regionCode?: string;
  launchSource?: string;
  /** Whether users are asked for their language when it isn't known. */
  selectPreferredLanguage?: boolean;
  resetTarget?: string;
  /** The screen of `passThrough` was named by a link. */
  deeplink?: boolean;
}

export type AppLoginProps = ScreenProps<'AppLogin'>;

/** Where users sign in and sign up: by phone at home, by e-mail everywhere else. */
export function AppLoginScreen({ navigation, route }: AppLoginProps) {
  const { defaultValue = {}, passThrough, regionCode = '', launchSource } = route.params ?? {};
  const { page = '', phoneNumber = '', code = '', name = '', email = '' } = defaultValue;
  const { countryCode = '+91', countryFlag = '🇮🇳' } = defaultValue;
  const login = useLoginState({
    ...{ page, phoneNumber, code, name, email, countryCode, countryFlag },
    campaign: passThrough?.params?.campaign ?? '',
    regionCode,
  });

  useEffect(() => void rootStore.welcomeStateStore.loadWelcomeState(), []);

  useEffect(() => {
    if (launchSource !== FROM_WELCOME_FLOW.launchSource) return;
    removeFromStack(navigation, ({ name: routeName }) => routeName === SCREEN_SPLASH);
  }, [navigation, launchSource]);

  return (
    <LoginContext value={login}>
      {login.continueToApp ? (
        <PostLoginView navigation={navigation} route={route} />
      ) : (
        <LoginFlow navigation={navigation} route={route} />
      )}
    </LoginContext>
  );
}

const LoginFlow = observer(function LoginFlow({ navigation, route }: AppLoginProps) {
  const { backgroundGradient, defaultBackScreen, defaultValue, launchSource } = route.params ?? {};
  const { page, stepBack } = use(LoginContext);
  // A campaign's form may know a traveller abroad by their number alone.
  const hasOnlyNumber = Boolean(defaultValue?.phoneNumber) && !defaultValue?.email;
  const Pager =
    hasOnlyNumber || rootStore.deviceLocaleStore.deviceLocale === 'in' ? PhoneLoginPager : EmailLoginPager;

  usePreventRemove(page !== '' && !defaultBackScreen, ({ data: { action } }) => {
    if (action.type === 'GO_BACK' || action.type === 'POP') stepBack();
    else navigation.dispatch(action);
  });

  return (
    <LoginBackground colors={backgroundGradient}>
      <LoginNavBar
        isSkipVisible={page === '' && launchSource === FROM_WELCOME_FLOW.launchSource}
        skipAction={() => navigationDispatcher(resetToExploreTab({ source: 'TravelProfileFlow' }))}
      />
      <Pager navigation={navigation} route={route} />
    </LoginBackground>
  );
});
