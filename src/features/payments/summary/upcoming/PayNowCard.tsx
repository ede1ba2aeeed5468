/*
 * Draws a pressable card with title and text rows on the left and an action with an icon or
 * spinner on the right. It decides nothing about payment: colours, the disabled state and the
 * press handler come from the caller and are passed through to `Touchable`.
 */
import { ActivityIndicator } from 'react-native';

import { MirroredIcon } from '#/features/payments/summary/MirroredIcon';
import { PaymentInfoText } from '#/features/payments/summary/PaymentInfoText';
import { Touchable, type TouchableProps } from '#/ui/common/buttons/Touchable';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_ninthColor, CONSTANT_white } from '#/ui/tokens/colors';

/**
 * `title` also serves as the React key, so it must be unique within one card.
 */
export interface CardRow {
  title: string;
  text: string;
}

interface PayNowCardProps extends TouchableProps {
  cardInfo?: readonly CardRow[];
  actionText?: string;
  /** A glyph of the app's icon font; an arrow unless given. */
  actionIcon?: string;
  /**
   * Colours the rows, the action text and the icon or spinner alike.
   */
  textColor?: Color;
  /** Shows a spinner in place of the icon. */
  loading?: boolean;
}

/** Other props are the card's, such as its `backgroundColor`. */
export function PayNowCard({
  cardInfo = [],
  actionText,
  actionIcon,
  textColor = CONSTANT_white,
  loading = false,
  ...props
}: PayNowCardProps) {
  // A disabled card fades to half opacity unless it is loading, so the card being opened stays
  // clear while another one beside it dims. The spread comes after the defaults so that a caller's
  // `backgroundColor`, for one, replaces the default.
  return (
    <Touchable
      flexDirection="row"
      alignItems="flex-end"
      gap={8}
      padding={16}
      borderRadius={8}
      backgroundColor={CONSTANT_ninthColor}
      opacity={props.disabled && !loading ? 0.5 : 1}
      {...props}
    >
      <Column flex={1} gap={16}>
        {cardInfo.map((row) => (
          <PaymentInfoText key={row.title} {...row} textColor={textColor} />
        ))}
      </Column>
      <Row alignItems="center" gap={6}>
        <Text variant="heading" color={textColor}>
          {actionText}
        </Text>
        {loading ? (
          <ActivityIndicator aria-label="Opening the payment" size={16} color={textColor} />
        ) : (
          <MirroredIcon name={actionIcon} color={textColor} />
        )}
      </Row>
    </Touchable>
  );
}
