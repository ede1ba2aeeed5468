import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentProps, ComponentType } from 'react';

import type { RouteKey, RouteName, RouteParams } from '#/foundation/navigation/RouteParams';
import type { AnyRoute, RouteTable } from '#/foundation/navigation/RouteTable';
import { withErrorBoundary } from '#/ui/common/errors/withErrorBoundary';
import { HeaderBack } from '#/ui/common/headers/HeaderBack';
import { Text } from '#/ui/primitives/Text';

import { lazyScreen } from './lazyScreen';
import { withOwnScreens } from './withOwnScreens';

interface StackProps extends Pick<ComponentProps<typeof Stack.Navigator>, 'layout' | 'screenLayout'> {
  /** The table's first route unless given. */
  initialRouteName?: RouteName;
  /** What routes are opened with, under the parameters of whoever navigates to them. */
  initialParams?: { [Key in RouteKey]?: Partial<RouteParams[Key]> };
}

/** Gives the action that the stack takes in place of another, or null to refuse it. */
type Redirect = <Action extends NavigationAction>(action: Action, state: NavigationState) => Action | null;

const Stack = createNativeStackNavigator();

const defaultHeader: NativeStackNavigationOptions = {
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

/**
 * Makes the navigator for a table of routes; call it outside of components. Each screen has an error boundary, and
 * `navigate` to a route that is already open for the same trip goes back to it instead of opening it twice.
 */
export function createStack(table: RouteTable, redirect: Redirect = (action) => action) {
  const screens = (Object.entries(table) as [RouteKey, AnyRoute][]).map(([key, route]) => ({
    key,
    name: key.slice(key.indexOf('/') + 1),
    component: route.load ? lazyScreen(route.load) : withErrorBoundary()(route.component as ComponentType),
    options: ({ route: { params } }: { route: { params?: { screen?: string } } }) => ({
      ...(route.options?.headerShown ? defaultHeader : { headerShown: false }),
      ...route.options,
      ...route.optionsByScreen?.[params?.screen ?? ''],
    }),
  }));

  function extendRouter<State extends NavigationState, Action extends NavigationAction>(
    router: Router<State, Action>,
  ): Partial<Router<State, Action>> {
    return {
      getStateForAction(state, asked, options) {
        const action = redirect(asked, state);
        if (!action) return null;
        return withOwnScreens(state, action, (open, wanted) =>
          router.getStateForAction(withoutClosed(open, wanted), wanted, options),
        );
      },
    };
  }

  function withoutClosed<State extends NavigationState>(
    state: State,
    { type, payload }: NavigationAction,
  ): State {
    const closes = type === 'PUSH' ? table[(payload as { name: RouteKey }).name]?.closes : undefined;
    if (!closes) return state;
    const routes = state.routes.filter((route) => !closes.some((closed) => closed === route.name));
    return { ...state, routes, index: routes.length - 1 };
  }

  return function TableStack({ initialParams, ...props }: StackProps) {
    return (
      <Stack.Navigator {...props} UNSTABLE_router={extendRouter}>
        {screens.map(({ key, ...screen }) => (
          <Stack.Screen key={key} initialParams={initialParams?.[key]} {...screen} />
        ))}
      </Stack.Navigator>
    );
  };
}
