/*
 * Decides whether the user may play a game, shows its terms and then mounts the game itself.
 * `GameScreen` gives each game id its own `OneGame`, which checks for an earlier play and picks
 * the page to show. Proceeding stores a `Play`, a snapshot that the game works with from then on.
 * Closing only flips `isOpen`: the game stays mounted with its state, and Proceed opens it again.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { checkAndReload } from '#/features/shared/games/checkAndReload';
import { useLoad } from '#/foundation/api/useLoad';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useRefocus } from '#/foundation/navigation/useRefocus';
import { findEntry } from '#/foundation/utils/findEntry';
import type { GameConfig } from '#/stores/records/Game';
import { rootStore } from '#/stores/rootStore';
import { Header } from '#/ui/common/headers/Header';
import { EmptyPlaceholder } from '#/ui/common/layout/EmptyPlaceholder';
import { LoginRequiredPlaceholder } from '#/ui/common/login/LoginRequiredPlaceholder';
import { useIsLoggedIn } from '#/ui/common/login/useIsLoggedIn';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';

import { GamePage } from './GamePage';
import type { GameProps, Play } from './GameProps';
import { PopUpTapGame } from './popUp/PopUpTapGame';
import { CampaignQuizGame } from './quiz/CampaignQuizGame';
import { SpinWheelGame } from './wheel/SpinWheelGame';

export function GameScreen({ navigation, route }: ScreenProps<'Game'>) {
  const gameId = route.params?.gameId ?? '';
  // A tapped push may have opened another screen under the game, which must not be closed in place of this one.
  const leave = () => navigation.isFocused() && navigation.goBack();
  // A link to another game arrives as new parameters of the open screen.
  return <OneGame key={gameId} gameId={gameId} onLeave={leave} />;
}

const OneGame = observer(function OneGame({ gameId, onLeave }: { gameId: string; onLeave: () => void }) {
  const { gamesStore, userStore } = rootStore;
  // The id is empty while no user is known. A logged-in user without one is offered a retry below
  // instead of a game.
  const { userId = '', name: userName } = userStore.userDisplayDetails;
  const isLoggedIn = useIsLoggedIn();
  const check = useLoad(() => checkAndReload(userId, gameId), [userId, gameId]);
  // An outcome's button opens another screen on top of this one, whose game may now count as played.
  useRefocus(check.reload);
  const [play, setPlay] = useState<Play>();
  const [isOpen, setIsOpen] = useState(false);
  // The snapshot wins over the store, so reloading the games can't change a game that has begun.
  const config = play?.config ?? findEntry(gamesStore.games, gameId);

  // The order of the checks matters. An earlier play is tested before the running one, so a game
  // that now counts as played can't be reopened from its terms. Missing settings mean a failed
  // load only if the games aren't fresh; if they are, the game does not exist and a retry would
  // not help.
  function renderPage() {
    if (!isLoggedIn) return <LoginRequiredPlaceholder message="Please login to continue" />;
    if (check.isLoading) return <EmptyPlaceholder body="Loading..." />;
    if (!userId) return <LoadFailed onRetry={check.reload} />;
    if (check.data?.hasPlayed) return <EmptyPlaceholder body="Looks like you have already played the game" />;
    if (play) return <GamePage config={play.config} onProceed={() => setIsOpen(true)} />;
    if (!config && !check.data?.isFresh) return <LoadFailed onRetry={check.reload} />;
    if (!config || !isPlayable(config)) return <EmptyPlaceholder body="Data not available" />;

    // Runs once per mounted game, as the page switches to the running play afterwards. A later
    // Proceed therefore keeps the first start time and user.
    const start = () => {
      setPlay({ gameId, config, startTime: Date.now(), userId, userName });
      setIsOpen(true);
    };
    return <GamePage config={config} onProceed={start} />;
  }

  const close = () => setIsOpen(false);
  // Closes first, because `onLeave` does nothing when another screen has the focus, and the game
  // would then stay open over it.
  const leave = () => {
    close();
    onLeave();
  };

  return (
    <Screen header={<Header title={config?.title ?? 'Quiz'} />} edges={['top']}>
      {renderPage()}
      {play && <Game {...play} open={isOpen} onClose={close} onLeave={leave} />}
    </Screen>
  );
});

/**
 * Every type other than the wheel and the pop-up game is played as a quiz, lucky draws included. A
 * game whose own settings are missing renders nothing.
 */
function Game(props: GameProps) {
  const { gameType, spin, popUp, quiz } = props.config;
  if (gameType === 'SPIN') return spin && <SpinWheelGame {...props} spin={spin} />;
  if (gameType === 'POP_UP') return popUp && <PopUpTapGame {...props} popUp={popUp} />;
  return quiz && <CampaignQuizGame {...props} quiz={quiz} />;
}

/**
 * Must branch in the same way as `Game`, or Proceed would open nothing. A wheel needs at least one
 * option and a quiz at least one question, while the pop-up game only needs its settings.
 */
function isPlayable({ gameType, spin, popUp, quiz }: GameConfig): boolean {
  if (gameType === 'SPIN') return Boolean(spin?.options?.length);
  return gameType === 'POP_UP' ? Boolean(popUp) : Boolean(quiz?.questions?.length);
}
