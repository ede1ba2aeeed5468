/*
 * Sets two moments side by side, each a title with a date and a time below. The outer component
 * only fills in the titles and hands each half to the same inner one, which differs by its text
 * alignment. Dates and times arrive as finished texts and are shown as they are.
 */
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_shade1 } from '#/ui/tokens/colors';

export interface CheckInCheckOutRowProps {
  /**
   * The default title stands in only for `undefined`; an empty text stays empty.
   */
  checkInTitle?: string;
  checkInDate?: string;
  checkInTime?: string;
  checkOutTitle?: string;
  checkOutDate?: string;
  checkOutTime?: string;
}

/** When something begins, on the left, and when it ends. */
export function CheckInCheckOutRow({
  checkInTitle = 'CHECK IN',
  checkInDate,
  checkInTime,
  checkOutTitle = 'CHECK OUT',
  checkOutDate,
  checkOutTime,
}: CheckInCheckOutRowProps) {
  return (
    <Row justifyContent="space-between" gap={16} marginBottom={24}>
      <Moment title={checkInTitle} date={checkInDate} time={checkInTime} textAlign="left" />
      <Moment title={checkOutTitle} date={checkOutDate} time={checkOutTime} textAlign="right" />
    </Row>
  );
}

interface MomentProps {
  title: string;
  /**
   * Date and time are left out separately, so a moment with a time alone still shows it under its
   * title.
   */
  date?: string;
  time?: string;
  /**
   * Turns the texts towards the outer edge of their half.
   */
  textAlign: 'left' | 'right';
}

function Moment({ title, date, time, textAlign }: MomentProps) {
  return (
    <Column gap={4}>
      <Text variant="caption" letterSpacing={1} textAlign={textAlign} color={CONSTANT_shade1}>
        {title}
      </Text>
      {date ? (
        <Text variant="semiBold" fontSize={20} lineHeight={26} textAlign={textAlign} color={CONSTANT_black1}>
          {date}
        </Text>
      ) : null}
      {time ? (
        <Text variant="body" textAlign={textAlign} color={CONSTANT_shade1}>
          {time}
        </Text>
      ) : null}
    </Column>
  );
}
