import { useNavigationState, useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { lazy, Suspense } from 'react';

import { rootStore } from '#/stores/rootStore';

import { screenKeyOf } from './screenKeyOf';

// The first screens hold this widget, and a start can do without the coin and its sound player.
const CoinChance = lazy(async () => ({ default: (await import('./CoinChance')).CoinChance }));

interface FindCoinWidgetProps {
  /** Gives each tab of a screen a chance of its own. */
  tabName?: string;
}

/** The place on a screen where a coin may show during a coin hunt. Without a hunt it takes no space. */
export const FindCoinWidget = observer(function FindCoinWidget({ tabName }: FindCoinWidgetProps) {
  return rootStore.gamesStore.findAndClickGameStarted ? <ChanceOfScreen tabName={tabName} /> : null;
});

function ChanceOfScreen({ tabName }: FindCoinWidgetProps) {
  const route = useRoute();
  const screenKey = useNavigationState(({ routes }) => screenKeyOf(route, routes, tabName));
  return (
    <Suspense>
      <CoinChance key={screenKey} screenKey={screenKey} />
    </Suspense>
  );
}
