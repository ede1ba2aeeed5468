/*
 * Each booking becomes a pill of fixed size in a carousel that scrolls sideways. As in the list of
 * rows, `widget` collects the props that are not layout, and a tap hands them with the booking to
 * `openBooking`. The title stands outside the carousel, so it stays in place while the boxes move.
 */
import { StyleSheet } from 'react-native';

import { CARD_SHADOW } from '#/features/shared/feedWidgets/cardShadow';
import { GradientBoxCarousel } from '#/features/shared/feedWidgets/GradientBoxCarousel';
import type { FeedWidgetProps } from '#/features/shared/feedWidgets/openFromWidget';
import type { DayAheadData } from '#/stores/records/TripFeedWidget';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Each } from '#/ui/common/errors/Each';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_seventhColor, CONSTANT_shade1, CONSTANT_shade5 } from '#/ui/tokens/colors';

import { DayAheadTitle } from './DayAheadTitle';
import { openBooking, type Booking } from './openBooking';

/** The bookings that follow those in `DayAhead`, side by side. */
export function DayAheadLite({ title, elements, containerStyle, ...widget }: FeedWidgetProps & DayAheadData) {
  // No box needs its index here, since nothing is drawn between neighbours.
  return (
    <Box style={containerStyle}>
      <DayAheadTitle title={title} />
      <GradientBoxCarousel firstMargin={24} containerStyle={styles.row}>
        <Each of={elements}>
          {(booking) => <DayAheadBox {...booking} action={() => openBooking(widget, booking)} />}
        </Each>
      </GradientBoxCarousel>
    </Box>
  );
}

/**
 * Of the 220 in width, padding takes 32, the picture 40 and the gap 10, which leaves 138 for the
 * text. The label is nested in the title's `Text`, so both flow in one line and are cut together;
 * the space after the label sits in the string because JSX drops whitespace around line breaks.
 */
function DayAheadBox({ image, label, title, text, action }: Booking & { action: () => void }) {
  return (
    <Touchable
      activeOpacity={0.7}
      flexDirection="row"
      alignItems="center"
      gap={10}
      width={220}
      height={64}
      paddingLeft={12}
      paddingRight={20}
      borderRadius={32}
      backgroundColor="surface"
      boxShadow={CARD_SHADOW}
      onPress={action}
    >
      <SmartImage source={image} style={styles.picture} />
      <Column flex={1}>
        <Text fontSize={11} lineHeight={16} numberOfLines={1} color={CONSTANT_shade1}>
          <Text variant="semiBold" color={CONSTANT_seventhColor}>{`${label} `}</Text>
          {title}
        </Text>
        <Text fontSize={12} lineHeight={14} numberOfLines={2} color={CONSTANT_black1}>
          {text}
        </Text>
      </Column>
    </Touchable>
  );
}

/**
 * The row is 28 higher than a box of 64, which leaves room for the shadow around it.
 */
const styles = StyleSheet.create({
  row: { height: 92 },
  picture: { width: 40, height: 40, borderRadius: 20, backgroundColor: CONSTANT_shade5 },
});
