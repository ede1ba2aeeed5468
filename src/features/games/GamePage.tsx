/*
 * Lays a game's terms in a refreshable scroll view, with a bottom bar whose Proceed button hands
 * control back to the owner. The terms are padded by the bar's height plus 20, so that their last
 * lines can be scrolled clear of it.
 */
import { GameTerms } from '#/features/shared/games/GameTerms';
import type { GameConfig } from '#/stores/records/Game';
import { BOTTOM_BUTTON_CONTAINER_HEIGHT, BottomButtonBar } from '#/ui/common/bars/BottomButtonBar';
import { IphoneXBottomSpacer } from '#/ui/common/layout/IphoneXBottomSpacer';
import { RefreshScrollView } from '#/ui/common/loaders/RefreshScrollView';

interface GamePageProps {
  config: GameConfig;
  onProceed: () => void;
}

/** A game's banner and terms. */
export function GamePage({ config, onProceed }: GamePageProps) {
  return (
    <>
      <RefreshScrollView>
        <GameTerms config={config} paddingBottom={BOTTOM_BUTTON_CONTAINER_HEIGHT + 20} />
        <IphoneXBottomSpacer />
      </RefreshScrollView>
      <BottomButtonBar disableLeftButton rightButtonName="Proceed" rightButtonAction={onProceed} />
    </>
  );
}
