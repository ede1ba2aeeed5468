/*
 * Asks for confirmation before the game is restarted. Cancel and closing the sheet share
 * `onClose`, so just the Restart button reaches `onRestart`. The caller holds the visibility and
 * has to hide the sheet in both cases.
 */
import { GameSheet } from '#/features/itineraryGame/GameSheet';
import { Button } from '#/ui/primitives/Button';

interface GameExitModalProps {
  visible: boolean;
  onClose: () => void;
  onRestart: () => void;
}

export function GameExitModal({ visible, onClose, onRestart }: GameExitModalProps) {
  return (
    <GameSheet
      visible={visible}
      title="Sure you want to go back?"
      text="Remember, you’ll lose the progress you made on the itinerary and start from scratch again. Ready for it still?"
      onClose={onClose}
    >
      <Button variant="outline" text="Cancel" flex={1} height={47} paddingHorizontal={4} onPress={onClose} />
      <Button text="Restart Game" flex={2} height={47} paddingHorizontal={4} onPress={onRestart} />
    </GameSheet>
  );
}
