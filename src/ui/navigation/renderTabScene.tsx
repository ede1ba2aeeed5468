/*
 * Wraps a tab's content in a `SidePage` that is open while the tab has focus. `RouteScene` is a
 * component so that it can call the hook.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { SidePage } from '#/ui/common/pages/SidePage';

function RouteScene({ children }: { children: ReactNode }) {
  return (
    <SidePage isOpen={useIsFocused()} flex={1}>
      {children}
    </SidePage>
  );
}

/** The `screenLayout` of a tab navigator. */
export const renderTabScene = ({ children }: { children: ReactNode }) => <RouteScene>{children}</RouteScene>;
