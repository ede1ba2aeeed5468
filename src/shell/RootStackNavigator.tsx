import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';

import { SCREEN_MODAL_STACK, SCREEN_SPLASH } from '#/foundation/constants/routeNames';
import { HeaderBack } from '#/ui/common/headers/HeaderBack';
import { Text } from '#/ui/primitives/Text';

import { ToastModal } from './overlays/ToastModal';
import { returnToOpenRoute } from '#/foundation/navigation/returnToOpenRoute';
import { modalRoutes, rootRoutes } from './routes';

const Stack = createNativeStackNavigator();

/** Of screens that don't draw a header of their own. They may change any of it. */
const screenOptions: NativeStackNavigationOptions = {
  headerLeft: () => <HeaderBack iconWrapperProps={{ marginLeft: 20 }} />,
  headerTitle: ({ children }) => (
    <Text
      role="heading"
      variant="semiBold"
      numberOfLines={1}
      fontSize={15}
      lineHeight={19}
      color="neutral008"
    >
      {children}
    </Text>
  ),
  headerTitleAlign: 'center',
  headerShadowVisible: false,
};

export function RootStackNavigator() {
  return (
    <>
      <StatusBar style="dark" />
      <Stack.Navigator
        initialRouteName={SCREEN_SPLASH}
        UNSTABLE_router={refuseMissingModals}
        screenOptions={screenOptions}
      >
        {Object.entries(rootRoutes).map(([name, route]) => (
          <Stack.Screen key={name} name={name} {...route} />
        ))}
      </Stack.Navigator>
      <ToastModal />
    </>
  );
}

/** The modal stack would show its first screen in place of one that it doesn't have. */
function refuseMissingModals<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  const { getStateForAction } = { ...router, ...returnToOpenRoute(router) };
  return {
    getStateForAction(state, action, options) {
      const { name, params } = (action.payload ?? {}) as { name?: string; params?: { screen?: string } };
      const isMissing = name === SCREEN_MODAL_STACK && !((params?.screen ?? '') in modalRoutes);
      return isMissing ? null : getStateForAction(state, action, options);
    },
  };
}
