/*
 * Shows the result of a game in one of two layouts, chosen by quizEndScreen. Everything comes from
 * the route's parameters, and nothing is loaded here. Both layouts show the score as a large
 * figure and share the button to the leaderboard. The itinerary layout adds the kangaroos spotted,
 * the time spent and a link that leaves for the explore home.
 */
import { ScrollView } from 'react-native';

import { NightScreen } from '#/features/itineraryGame/NightScreen';
import { useRefuseBack } from '#/features/itineraryGame/useRefuseBack';
import { SCREEN_GAME_ITINERARY_LEADERBOARD } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { countOf } from '#/foundation/utils/countOf';
import { Picture } from '#/platform/media/Picture';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Text, type TextProps } from '#/ui/primitives/Text';
import { CONSTANT_itineraryGameLine } from '#/ui/tokens/images';

import { formatTimeSpent } from './formatTimeSpent';
import { HarbourBanner } from './HarbourBanner';
import { leaveToExplore } from './leaveToExplore';

const YELLOW = 'yellow002';

/**
 * Depends on no props, so it is built once. A React element is immutable and can stand in several
 * places of the same tree.
 */
const separator = (
  <Picture
    accessibilityLabel=""
    source={CONSTANT_itineraryGameLine}
    style={{ width: 60, height: 6, marginVertical: 12 }}
  />
);

export function ItineraryGameEndScreen({ navigation, route }: ScreenProps<'ItineraryGameEndScreen'>) {
  // The quiz passes no kangaroo count, so the default of 0 applies there. It does pass a duration,
  // but only the itinerary layout shows one.
  const {
    score,
    tournamentId,
    durationInMilliSec,
    kangarooCollectedNumber: count = 0,
    quizEndScreen,
  } = route.params;
  useRefuseBack();

  // Built ahead of the markup because both layouts place it. The tournament id has to go along, as
  // the leaderboard loads its board by it. This navigates and doesn't replace, so the result stays
  // on the stack below the leaderboard.
  const leaderboardButton = (
    <Button
      text="Leaderboard"
      icon="ChevronRight"
      iconPosition="right"
      minWidth={200}
      height={48}
      marginTop={20}
      onPress={() => navigation.navigate(SCREEN_GAME_ITINERARY_LEADERBOARD, { tournamentId })}
    />
  );

  return (
    <NightScreen edges={['bottom']} outbackHeight={240}>
      <ScrollView contentContainerStyle={{ paddingBottom: 24 }}>
        {quizEndScreen ? (
          <>
            <HarbourBanner>
              <TextLine role="heading" variant="heading">
                {"You're done with the quiz for today!"}
              </TextLine>
              <TextLine marginTop={4}>Now, did you learn a little more about Australia?</TextLine>
            </HarbourBanner>
            <Column alignItems="center" paddingTop={16}>
              {separator}
              <TextLine marginTop={16}>You score is</TextLine>
              <Figure size={60} text={score} />
              {leaderboardButton}
            </Column>
          </>
        ) : (
          <>
            <HarbourBanner>
              <TextLine role="heading">You score is</TextLine>
              <Figure size={40} text={score} />
            </HarbourBanner>
            <Column alignItems="center">
              <TextLine>
                And you spotted <Highlight text={countOf(count, 'Kangaroo')} />, mate
              </TextLine>
              {separator}
              <TextLine>To create this itinerary you have spent</TextLine>
              <Figure size={28} text={formatTimeSpent(durationInMilliSec)} />
              {separator}
              <TextLine>
                But <Highlight text="Quilmora’s unique itinerary building platform" /> curates the best plan
                with all inclusions in just
              </TextLine>
              <Figure size={28} text="2.5s" />
              {leaderboardButton}
              <Touchable padding={14} onPress={() => leaveToExplore(navigation)}>
                <Text variant="bodyStrong" textDecorationLine="underline" color="textInverse">
                  Try Quilmora
                </Text>
              </Touchable>
            </Column>
          </>
        )}
      </ScrollView>
    </NightScreen>
  );
}

/**
 * The caller's props are spread last and win over the defaults, which is how the quiz title swaps
 * the body variant for a heading.
 */
const TextLine = (props: TextProps) => (
  <Text variant="body" paddingHorizontal={24} textAlign="center" color="textInverse" {...props} />
);

/**
 * Meant to stand inside a TextLine, where nested text runs on and wraps with the sentence around
 * it.
 */
const Highlight = ({ text }: { text: string }) => (
  <Text variant="bodyStrong" color={YELLOW}>
    {text}
  </Text>
);

/**
 * The line height follows the font size, so large digits keep some room: 60 gives 75, 40 gives 50
 * and 28 gives 35.
 */
const Figure = ({ size, text }: { size: number; text: string | number }) => (
  <Text variant="semiBold" fontSize={size} lineHeight={size * 1.25} color={YELLOW}>
    {text}
  </Text>
);
