/*
 * Shows the score reached and asks whether to hand in the itinerary. The sheet keeps no state:
 * going back and closing both call `onClose`, and the caller does the submitting and the hiding.
 */
import { GameSheet } from '#/features/itineraryGame/GameSheet';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Button } from '#/ui/primitives/Button';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_flagIcon } from '#/ui/tokens/glyphNames';

interface GameSubmitModalProps {
  visible: boolean;
  score: number;
  onClose: () => void;
  onSubmit: () => void;
}

/**
 * Spread into both buttons so that they share the row equally and stay the same height.
 */
const half = { flex: 1, height: 47, paddingHorizontal: 4 };

export function GameSubmitModal({ visible, score, onClose, onSubmit }: GameSubmitModalProps) {
  return (
    <GameSheet
      visible={visible}
      height={289}
      icon={<FontIcon name={CONSTANT_flagIcon} size={26} color={theme.colors.primary003} />}
      title={`You’ve won ${score} points`}
      text="Are you sure you want to submit the itinerary?"
      onClose={onClose}
    >
      <Button variant="outline" text="Back to game" {...half} onPress={onClose} />
      <Button text="Yes, submit" {...half} onPress={onSubmit} />
    </GameSheet>
  );
}
