/*
 * Lets a player start a quiz, runs it and reports its result. A check for the user and game
 * decides whether the body shows a login card, the played notice, a retry, an empty message or the
 * terms with Proceed. Proceed creates a play, which the modal then runs. Each answer keeps an
 * interim result under the play's id, and the end sends the final one under the same id before
 * moving to the end screen.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';

import { NightScreen } from '#/features/itineraryGame/NightScreen';
import { checkAndReload } from '#/features/shared/games/checkAndReload';
import { GameTerms } from '#/features/shared/games/GameTerms';
import { scoreQuiz, toQuizResponse, type QuizAnswers } from '#/features/shared/games/quizAnswers';
import { keepGameResult, sendGameResult } from '#/features/shared/games/sendGameResult';
import { useLoad } from '#/foundation/api/useLoad';
import { SCREEN_GAME_ITINERARY_END_SCREEN } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useRefocus } from '#/foundation/navigation/useRefocus';
import { findEntry } from '#/foundation/utils/findEntry';
import { createUuid } from '#/platform/device/createUuid';
import { Picture } from '#/platform/media/Picture';
import type { QuizQuestion } from '#/stores/records/Game';
import { rootStore } from '#/stores/rootStore';
import { Header } from '#/ui/common/headers/Header';
import { LoadingLine } from '#/ui/common/loaders/LoadingLine';
import { LoginRequiredPlaceholder } from '#/ui/common/login/LoginRequiredPlaceholder';
import { useIsLoggedIn } from '#/ui/common/login/useIsLoggedIn';
import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { CONSTANT_itineraryGameExclamation } from '#/ui/tokens/images';

import { drawQuestions } from './drawQuestions';
import { ItineraryGameQuizModal } from './ItineraryGameQuizModal';

/**
 * One run of the quiz, fixed when Proceed is pressed. Holding the drawn questions here keeps a
 * random draw the same across renders. The object's identity also tells whether this run has been
 * reported.
 */
interface Play {
  id: string;
  gameId: string;
  startTime: number;
  questions: readonly QuizQuestion[];
}

/** The login placeholder has dark text. */
const lightCard = { flex: 1, margin: 16, borderRadius: 12, backgroundColor: 'surface' } as const;

export const ItineraryGameQuizScreen = observer(function ItineraryGameQuizScreen({
  navigation,
  route,
}: ScreenProps<'QuizGame'>) {
  const { gameId = '', tournamentId } = route.params ?? {};
  const { userId = '' } = rootStore.userStore.userDisplayDetails;
  const isLoggedIn = useIsLoggedIn();
  // Runs again when the user or the game changes. Its data tells whether the game has been played
  // and whether the answer is fresh.
  const check = useLoad(() => checkAndReload(userId, gameId), [userId, gameId]);
  // A tapped push may open another screen under the quiz, which then ends without leaving this screen.
  useRefocus(check.reload);
  // Stays set when the route switches to another game. The modal shows only while the play's
  // gameId equals the one in the route.
  const [play, setPlay] = useState<Play>();
  // The last play that was reported. It is a ref because it has to change at once: two quick
  // presses on Close can both run before the cleared state is rendered.
  const reported = useRef<Play>(undefined);

  const config = findEntry(rootStore.gamesStore.games, gameId);
  const quiz = config?.quiz;
  const hasPlayed = isLoggedIn && check.data?.hasPlayed;

  // Builds the payload both for keeping after an answer and for sending at the end. The end time
  // is the moment of the call, so an interim result ends at its latest answer.
  const toResult = ({ questions, startTime }: Play, answers: QuizAnswers) =>
    ({
      gameId,
      tournamentId,
      gameType: 'QUIZ',
      title: quiz?.title,
      startTime,
      endTime: Date.now(),
      score: scoreQuiz(questions, answers),
      response: toQuizResponse(questions, answers),
      rewardType: 'POINTS',
      reward: null,
      gameStartDate: quiz?.gameStartDate,
      gameEndDate: quiz?.gameEndDate,
    }) as const;

  // Ends a play: sends its result without waiting for the outcome, takes the modal down and shows
  // the end screen if this screen is in front.
  function report(ended: Play, answers: QuizAnswers) {
    // Compares objects, so a repeated end of the same play is dropped while a later play gets
    // through.
    if (reported.current === ended) return;
    reported.current = ended;
    const result = toResult(ended, answers);
    const { score, startTime, endTime } = result;
    // The id is the one the interim results were kept under, which ties both to one play.
    void sendGameResult(result, { playId: ended.id });
    setPlay(undefined);
    // When another screen lies on top, the result is sent and the modal closed, but the player
    // stays where they are.
    if (!navigation.isFocused()) return;
    // Replacing takes the finished quiz off the stack, so going back doesn't lead to it. A start
    // at 1000 and an end at 61000 pass on a duration of 60000.
    navigation.replace(SCREEN_GAME_ITINERARY_END_SCREEN, {
      score,
      tournamentId,
      durationInMilliSec: endTime - startTime,
      quizEndScreen: true,
    });
  }

  // Picks the page under the modal. The order matters: login comes before the check's outcome, and
  // the outcome before the game's content. The modal is rendered outside this function, so a
  // reload during a quiz doesn't take it down.
  function renderBody() {
    if (!isLoggedIn) {
      return (
        <Box {...lightCard}>
          <LoginRequiredPlaceholder message="Please login to continue" />
        </Box>
      );
    }
    // Proceed must not appear before it is known whether the game has been played.
    if (check.isLoading) return null;
    if (hasPlayed) return <PlayedNotice onLeave={() => navigation.goBack()} />;
    // Without a config, a check that isn't fresh can't tell a missing game from a failed load, so
    // a retry is offered. When it is fresh, the same gap falls through to No Data.
    if (!userId || (!config && !check.data?.isFresh)) return <LoadFailed isOnDark onRetry={check.reload} />;
    if (!config || !quiz?.questions?.length) {
      return (
        <Text variant="heading" marginVertical="auto" textAlign="center" color="textInverse">
          No Data
        </Text>
      );
    }

    return (
      <>
        <ScrollView>
          <GameTerms config={config} color="textInverse" />
        </ScrollView>
        <Button
          text="Proceed"
          width="90%"
          height={48}
          marginVertical={16}
          onPress={() =>
            setPlay({ id: createUuid(), gameId, startTime: Date.now(), questions: drawQuestions(quiz) })
          }
        />
      </>
    );
  }

  return (
    <NightScreen
      outbackHeight={hasPlayed ? 180 : undefined}
      header={
        <Header
          title={config?.title || 'Quiz'}
          titleProps={{ color: 'textInverse' }}
          backIconProps={{ fill: 'textInverse' }}
          backgroundColor="transparent"
        />
      }
    >
      <LoadingLine isVisible={check.isLoading} />
      {renderBody()}
      {/* A link to another quiz arrives as new parameters of the open screen. */}
      {play?.gameId === gameId && (
        <ItineraryGameQuizModal
          title={quiz?.title}
          questions={play.questions}
          // Nobody gets to answer again by ending the app.
          onAnswer={(answers) => void keepGameResult(play.id, toResult(play, answers))}
          onEnd={(answers) => report(play, answers)}
        />
      )}
    </NightScreen>
  );
});

function PlayedNotice({ onLeave }: { onLeave: () => void }) {
  return (
    <Column flex={1} alignItems="center" justifyContent="center" gap={12} padding={32} paddingBottom={140}>
      <Picture
        accessibilityLabel=""
        source={CONSTANT_itineraryGameExclamation}
        style={{ width: 78, height: 78 }}
      />
      <Text role="heading" variant="title" textAlign="center" color="textInverse">
        You finished playing Travel Quiz
      </Text>
      <Text variant="body" textAlign="center" color="textInverse">
        Time to play the next game and get closer to win a FREE trip to Australia
      </Text>
      <Button
        text="Back to Home"
        icon="ChevronRight"
        iconPosition="right"
        height={48}
        marginTop={12}
        onPress={onLeave}
      />
    </Column>
  );
}
