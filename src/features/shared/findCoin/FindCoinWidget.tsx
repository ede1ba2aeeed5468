import { useNavigationState, useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';

import { rootStore } from '#/stores/rootStore';

import { CoinChance } from './CoinChance';
import { screenKeyOf } from './screenKeyOf';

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
  return <CoinChance key={screenKey} screenKey={screenKey} />;
}
