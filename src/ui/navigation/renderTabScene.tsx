import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { TabScene } from '#/ui/common/tabs/TabScene';

function RouteScene({ children }: { children: ReactNode }) {
  return <TabScene isShown={useIsFocused()}>{children}</TabScene>;
}

/** The `screenLayout` of a tab navigator. */
export const renderTabScene = ({ children }: { children: ReactNode }) => <RouteScene>{children}</RouteScene>;
