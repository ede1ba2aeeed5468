/*
 * Each booking becomes a full-width row with a round picture, a label, a title and a text. The
 * widget keeps `title`, `elements` and `containerStyle` for layout and gathers the rest of its
 * props in `widget`. A tap passes that object and the booking to `openBooking`, so the event name
 * and the callback travel with it.
 */
import { StyleSheet } from 'react-native';

import type { FeedWidgetProps } from '#/features/shared/feedWidgets/openFromWidget';
import { readRecords } from '#/foundation/utils/readRecords';
import type { DayAheadData } from '#/stores/records/TripFeedWidget';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Each } from '#/ui/common/errors/Each';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import {
  CONSTANT_black1,
  CONSTANT_seventhColor,
  CONSTANT_shade1,
  CONSTANT_shade3,
  CONSTANT_shade5,
} from '#/ui/tokens/colors';

import { DayAheadTitle } from './DayAheadTitle';
import { openBooking, type Booking } from './openBooking';

/** The traveller's next bookings, below each other. */
export function DayAhead({ title, elements, containerStyle, ...widget }: FeedWidgetProps & DayAheadData) {
  // With three records this is 2, so the third row goes without its line; with none it is -1,
  // which no index equals.
  const last = readRecords(elements).length - 1;
  return (
    <Box style={containerStyle}>
      <DayAheadTitle title={title} />
      <Each of={elements}>
        {(booking, index) => (
          <DayAheadRow {...booking} isLast={index === last} action={() => openBooking(widget, booking)} />
        )}
      </Each>
    </Box>
  );
}

/**
 * The row gets its tap ready-made and needs to know nothing of the widget. `isLast` and `action`
 * follow the spread booking in the JSX, so they win over fields of the same name.
 */
type DayAheadRowProps = Booking & { isLast: boolean; action: () => void };

/**
 * 80 is a minimum, so a row can grow with its text, which is cut after two lines.
 */
function DayAheadRow({ image, label, title, text, isLast, action }: DayAheadRowProps) {
  return (
    <Touchable
      flexDirection="row"
      alignItems="center"
      gap={16}
      minHeight={80}
      marginHorizontal={24}
      paddingVertical={8}
      borderBottomWidth={isLast ? 0 : StyleSheet.hairlineWidth}
      borderBottomColor={CONSTANT_shade3}
      onPress={action}
    >
      <SmartImage source={image} style={styles.picture} />
      <Column flex={1} gap={4}>
        <Row alignItems="center" gap={8}>
          <DayAheadLabel text={label} />
          <Text numberOfLines={1} color={CONSTANT_shade1}>
            {title}
          </Text>
        </Row>
        <Text fontSize={15} lineHeight={18} numberOfLines={2} color={CONSTANT_black1}>
          {text}
        </Text>
      </Column>
    </Touchable>
  );
}

/**
 * Without vertical padding the pill is as high as its line, 16. The radius of 9.5 exceeds half of
 * that, so the ends are fully round.
 */
function DayAheadLabel({ text }: { text: string }) {
  return (
    <Box paddingHorizontal={8} borderRadius={9.5} backgroundColor={CONSTANT_seventhColor}>
      <Text variant="semiBold" fontSize={10} lineHeight={16} color="textInverse">
        {text}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  picture: { width: 40, height: 40, borderRadius: 20, backgroundColor: CONSTANT_shade5 },
});
