import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';

import { NavTab, type NavTabItem, type NavTabProps } from '#/ui/common/tabs/NavTab';

import type { PageScroll } from './PageScroll';

interface PageTabsProps extends Pick<NavTabProps<number>, 'tabs' | 'textStyle'> {
  scroll: PageScroll;
}

/** Tabs that follow the page and lead to its rows. A tab's identifier is its position. */
export const PageTabs = observer(function PageTabs({ scroll, ...props }: PageTabsProps) {
  const strip = useRef<FlatList<NavTabItem<number>>>(null);
  const { tab } = scroll;
  const showActiveTab = useCallback(
    () => strip.current?.scrollToIndex({ index: tab, viewPosition: 0.5 }),
    [tab],
  );
  useEffect(showActiveTab, [showActiveTab]);

  // `onLayout` repeats the scrolling, because in a browser the strip can't scroll while another screen covers
  // it. It is laid out again on return.
  return (
    <NavTab
      {...props}
      tabScroll={tab}
      scrollToSection={scroll.toTab}
      horizontalRef={strip}
      onLayout={showActiveTab}
    />
  );
});
