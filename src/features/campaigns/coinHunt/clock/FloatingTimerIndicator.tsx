import { StackActions } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { endHunt } from '#/features/campaigns/coinHunt/hunt';
import { useNow } from '#/features/campaigns/useNow';
import { FloatingBubble } from '#/features/shared/games/FloatingBubble';
import { SCREEN_TERMS_AND_CONDITION } from '#/foundation/constants/routeNames';
import {
  currentRouteName,
  navigateBack,
  navigationDispatcher,
} from '#/foundation/navigation/navigationService';
import { Picture } from '#/platform/media/Picture';
import { rootStore } from '#/stores/rootStore';
import { CircularPercentIndicator } from '#/ui/common/loaders/CircularPercentIndicator';
import { Box } from '#/ui/primitives/Box';
import { Pressable } from '#/ui/primitives/Pressable';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_diwaliCampaignTimerBg } from '#/ui/tokens/images';

import { FlipCard } from './FlipCard';
import { readHuntClock } from './readHuntClock';

const SIZE = 84;
const RING = 6;

/** The coins found and the time left, above every screen while a hunt runs. It also ends the hunt. */
export const FloatingTimerIndicator = observer(function FloatingTimerIndicator() {
  if (!rootStore.gamesStore.findAndClickGameStarted) return null;
  return (
    <FloatingBubble size={SIZE} right={16} bottom={100}>
      <HuntClock />
    </FloatingBubble>
  );
});

const HuntClock = observer(function HuntClock() {
  const {
    games,
    findAndClickGameId: gameId,
    findAndClickStartTime,
    findAndClickCountDetails,
  } = rootStore.gamesStore;
  const duration = games[gameId]?.gameDurationInMilliSec;
  const { fill, timeLeft, showsTime, isOver } = readHuntClock(useNow() - findAndClickStartTime, duration);
  const coins = findAndClickCountDetails.length;

  useEffect(() => {
    if (isOver) void endHunt();
  }, [isOver]);

  function toggleTerms() {
    if (currentRouteName() === SCREEN_TERMS_AND_CONDITION) navigateBack();
    else navigationDispatcher(StackActions.push(SCREEN_TERMS_AND_CONDITION, { gameId }));
  }

  return (
    <Pressable
      role="button"
      aria-label={`Coin hunt: ${coins} found${duration ? `, ${timeLeft} left` : ''}`}
      flex={1}
      padding={RING}
      borderRadius={SIZE / 2}
      backgroundColor="purple014"
      onPress={toggleTerms}
    >
      <FlipCard
        isFlipped={showsTime}
        front={
          <Box {...face}>
            <Picture source={CONSTANT_diwaliCampaignTimerBg} style={StyleSheet.absoluteFill} />
            <Text variant="title" color="textInverse">
              {coins}
            </Text>
          </Box>
        }
        back={
          <Box {...face}>
            <Text variant="title" color="textInverse">
              {timeLeft}
            </Text>
            <Text variant="caption" color="purple016">
              left
            </Text>
          </Box>
        }
      />
      {duration ? (
        <Box aria-hidden position="absolute" top={0} left={0} pointerEvents="none">
          <CircularPercentIndicator
            percent={fill}
            width={SIZE}
            height={SIZE}
            lineWidth={RING}
            completedColor={theme.colors.yellow002}
            incompleteColor="transparent"
            textHide
          />
        </Box>
      ) : null}
    </Pressable>
  );
});

const face = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: SIZE / 2,
  overflow: 'hidden',
  backgroundColor: 'purple010',
} as const;
