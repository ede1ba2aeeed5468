/*
 * Loads the leaderboards for the current user and lists one section for each on a dark screen.
 * `Loaded` picks between the failure with its retry, the empty text and the list. Each section has
 * its own error boundary, which is meant to keep one broken board from taking the others with it.
 */
import { observer } from 'mobx-react-lite';
import { FlatList } from 'react-native';

import { fetchLeaderboards } from '#/features/shared/games/requests';
import { useLoad } from '#/foundation/api/useLoad';
import { rootStore } from '#/stores/rootStore';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { DarkHeader } from '#/ui/common/headers/DarkHeader';
import { FocusAwareStatusBar } from '#/ui/common/layout/FocusAwareStatusBar';
import { Text } from '#/ui/primitives/Text';
import { Loaded } from '#/ui/screen/Loaded';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';

import { BoardSection } from './BoardSection';

export const LeaderboardScreen = observer(function LeaderboardScreen() {
  const { userId } = rootStore.userStore.userDisplayDetails;
  // The user id is a dependency, so signing in or out loads the boards again. The handle is passed
  // on so that a request which is no longer wanted can be aborted.
  const boards = useLoad((abortHandle) => fetchLeaderboards({ gameIds: [], userId }, abortHandle), [userId]);

  return (
    <Screen header={<DarkHeader title="Leaderboard" />} backgroundColor="primary011">
      <FocusAwareStatusBar isLight />
      <Loaded
        load={boards}
        failed={<LoadFailed isOnDark onRetry={boards.reload} />}
        empty={
          <Text variant="body" margin={32} textAlign="center" color="textInverse">
            {' No data'}
          </Text>
        }
      >
        {(list) => (
          <FlatList
            data={list}
            keyExtractor={(_, index) => String(index)}
            renderItem={({ item }) => (
              <WidgetBoundary data={item}>
                <BoardSection board={item} />
              </WidgetBoundary>
            )}
          />
        )}
      </Loaded>
    </Screen>
  );
});
