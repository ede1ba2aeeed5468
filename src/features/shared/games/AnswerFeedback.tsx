import type { ReactNode } from 'react';

import { Animation } from '#/ui/animations/Animation';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { CONSTANT_game_right_answer, CONSTANT_game_wrong_answer } from '#/ui/tokens/animations';

/** The mascot's verdict, in the room that the button to the next question leaves. */
export function AnswerFeedback({ isRight, children }: { isRight: boolean; children: ReactNode }) {
  return (
    <Row alignItems="flex-start" justifyContent="space-between">
      {children}
      <Box flex={1} maxWidth={250} aspectRatio={250 / 350}>
        <Animation source={isRight ? CONSTANT_game_right_answer : CONSTANT_game_wrong_answer} autoPlay loop />
      </Box>
    </Row>
  );
}
