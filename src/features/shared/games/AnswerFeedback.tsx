import { Animation } from '#/ui/animations/Animation';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_game_right_answer, CONSTANT_game_wrong_answer } from '#/ui/tokens/animations';

export function AnswerFeedback({ isRight }: { isRight: boolean }) {
  return (
    <Box
      position="absolute"
      right={0}
      bottom={isRight ? 0 : -20}
      width={250}
      height={350}
      pointerEvents="none"
    >
      <Animation source={isRight ? CONSTANT_game_right_answer : CONSTANT_game_wrong_answer} autoPlay loop />
    </Box>
  );
}
