/*
 * Lays out a question above its answer and, if wanted, two buttons for judging the answer. Strings
 * are wrapped in styled text, while elements are placed untouched, which lets a caller bring its
 * own view of an answer. The card holds no state: the caller says which button is active and has
 * to pass new props after a press.
 */
import type { ReactNode } from 'react';

import type { BoxProps } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import type { IconName } from '#/ui/primitives/iconNames';
import { Row } from '#/ui/primitives/Row';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text, type TextProps } from '#/ui/primitives/Text';
import { toggleState } from '#/ui/primitives/toggleState';

/**
 * `children` is left out because the card fills its own column. The remaining box props go to that
 * column.
 */
export interface FaqCardProps extends Omit<BoxProps, 'children'> {
  /** Texts get the card's look; anything else is drawn as it is. */
  question?: ReactNode;
  /**
   * Leaving out the question or the answer draws nothing in its place.
   */
  answer?: ReactNode;
  /** The two buttons that ask whether the answer helped are shown when both handlers are given. */
  onLeftButtonClick?: () => void;
  /**
   * With just one of the two handlers, neither button appears.
   */
  onRightButtonClick?: () => void;
  leftButtonText?: string;
  rightButtonText?: string;
  /**
   * The two flags are independent, so the caller has to turn one off when it turns the other on.
   */
  leftButtonActive?: boolean;
  rightButtonActive?: boolean;
  /** The colour of an active button's icon. */
  buttonActiveColor?: Color;
  /** The look of an active button's text. */
  activeButtonProp?: TextProps;
  /**
   * Reaches only the texts of the two buttons, not the question or the answer. `activeButtonProp`
   * can replace it on an active button.
   */
  fontFamily?: string;
}

/** A question with its answer. */
export function FaqCard({
  question,
  answer,
  onLeftButtonClick,
  onRightButtonClick,
  leftButtonText = 'HELPFUL',
  rightButtonText = 'NOT HELPFUL',
  leftButtonActive = false,
  rightButtonActive = false,
  buttonActiveColor,
  activeButtonProp,
  fontFamily,
  ...props
}: FaqCardProps) {
  // The icon takes `buttonActiveColor` only when the button is active and a colour was given, and
  // otherwise falls back to the neutral one. `activeButtonProp` is spread last so that it wins
  // over the defaults, and for an inactive button the spread of `false` adds nothing.
  const drawButton = (text: string, icon: IconName, isActive: boolean, onPress: () => void) => (
    <Button
      variant="plain"
      flexDirection="row"
      height={20}
      {...toggleState(isActive)}
      icon={icon}
      iconProps={{ width: 16, fill: (isActive && buttonActiveColor) || 'neutral023' }}
      text={text}
      textProps={{
        fontSize: 13,
        lineHeight: 17,
        fontWeight: '600',
        color: 'neutral023',
        fontFamily,
        ...(isActive && activeButtonProp),
      }}
      onPress={onPress}
    />
  );

  return (
    <Column {...props}>
      {typeof question === 'string' ? (
        <Text variant="semiBold" fontSize={15} lineHeight={19} color="textPrimary">
          {question}
        </Text>
      ) : (
        question
      )}
      {typeof answer === 'string' ? (
        <Text marginVertical={8} fontSize={16} lineHeight={22} color="neutral017">
          {answer}
        </Text>
      ) : (
        answer
      )}
      {onLeftButtonClick && onRightButtonClick && (
        <Row alignItems="center" gap={20}>
          {drawButton(
            leftButtonText,
            leftButtonActive ? 'ThumbsUpFill' : 'ThumbUp',
            leftButtonActive,
            onLeftButtonClick,
          )}
          {drawButton(
            rightButtonText,
            rightButtonActive ? 'ThumbsDownFill' : 'ThumbDown',
            rightButtonActive,
            onRightButtonClick,
          )}
        </Row>
      )}
    </Column>
  );
}
