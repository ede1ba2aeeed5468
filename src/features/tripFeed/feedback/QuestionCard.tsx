/*
 * Shows one question of the trip feed with two thumbs buttons under it. Both buttons end in the
 * same `onAnswer` callback and differ only in the flag they pass. The card keeps no state and
 * sends nothing itself, so recording the answer and moving on are left to whoever renders it.
 */
import { ActionButton } from '#/ui/common/buttons/ActionButton';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_secondColor, CONSTANT_transparent } from '#/ui/tokens/colors';

import type { Question } from './FeedbackSwiper';
import { thumbs } from './thumbs';

interface QuestionCardProps extends Question {
  /**
   * The flag marks the negative answer: "Meh." passes `true` and "Yey!" passes `false`. A handler
   * that took it for approval would turn both answers around.
   */
  onAnswer: (isNegative: boolean) => void;
}

export function QuestionCard({ title, text, onAnswer }: QuestionCardProps) {
  return (
    <Column
      flex={1}
      alignItems="center"
      justifyContent="center"
      paddingHorizontal={16}
      borderRadius={5}
      backgroundColor={CONSTANT_secondColor}
    >
      <Text variant="semiBold" fontSize={16} lineHeight={24} numberOfLines={1} color={CONSTANT_black1}>
        {title}
      </Text>
      <Text fontSize={15} lineHeight={18} numberOfLines={1} color={CONSTANT_black1}>
        {text}
      </Text>
      <Row gap={16}>
        <Answer text="Meh." {...thumbs.down} action={() => onAnswer(true)} />
        <Answer text="Yey!" {...thumbs.up} action={() => onAnswer(false)} />
      </Row>
    </Column>
  );
}

interface AnswerProps {
  text: string;
  icon: string;
  color: Color;
  action: () => void;
}

/**
 * `icon` and `color` arrive by spreading an entry of `thumbs`, so the keys there must match these
 * props. The colour tints the text, while the button itself stays transparent.
 */
function Answer({ text, icon, color, action }: AnswerProps) {
  return (
    <ActionButton
      text={text}
      textColor={color}
      color={CONSTANT_transparent}
      icon={icon}
      iconSize={20}
      action={action}
      textStyle={{ fontSize: 21, lineHeight: 24 }}
      containerStyle={{ width: 96, height: 42 }}
    />
  );
}
