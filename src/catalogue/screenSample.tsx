/*
 * Builds a component that mounts a route table's stack inside a page, in a navigation tree cut off
 * from the one around it. Actions that this stack can't handle come to `tellWhereTo`, which shows
 * an alert in place of navigating.
 */
import {
  NavigationContainer,
  NavigationIndependentTree,
  type NavigationAction,
} from '@react-navigation/native';
import type { ComponentProps } from 'react';

import type { RouteTable } from '#/foundation/navigation/RouteTable';
import { showAlert } from '#/foundation/utils/showAlert';
import { createStack } from '#/ui/navigation/createStack';

import { Page } from './samples/frames';

/** A whole screen in a navigator of its own. The ways out of it end in an alert. */
export function screenSample(
  table: RouteTable,
  initialParams?: ComponentProps<ReturnType<typeof createStack>>['initialParams'],
) {
  // Made once per call and not while rendering: a new stack type on each render would remount the
  // screen and lose its state.
  const Stack = createStack(table);
  return function ScreenSample() {
    return (
      <Page>
        <NavigationIndependentTree>
          <NavigationContainer documentTitle={{ enabled: false }} onUnhandledAction={tellWhereTo}>
            <Stack initialParams={initialParams} />
          </NavigationContainer>
        </NavigationIndependentTree>
      </Page>
    );
  };
}

function tellWhereTo({ payload }: NavigationAction) {
  // A payload with the name `Hotel` gives `Opens Hotel`. Going back carries no name and gives the
  // other text.
  showAlert(payload && 'name' in payload ? `Opens ${String(payload.name)}` : 'Leaves the screen');
}
