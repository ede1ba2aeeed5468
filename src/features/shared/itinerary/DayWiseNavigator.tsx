/*
 * Shows a button for editing the route and, beside it, a horizontal strip with one tab per day.
 * The parent owns the marked day: a press on a tab only reports its position, and the strip
 * scrolls once the new `currentScrollItem` arrives. Tabs have a fixed width, which lets the scroll
 * offset and the list's layout be computed without measuring.
 */
import { memo, useEffect, useRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_darkOverlayAlpha } from '#/ui/tokens/colors';

interface DayWiseNavigatorProps {
  /** The city of each day, in the order of the days. */
  cityNames: readonly string[];
  /** The position of the marked day, which the strip keeps in view. */
  currentScrollItem: number;
  /**
   * Gets the position from zero, although the tabs are labelled from D1.
   */
  onPressTab: (position: number) => void;
  onPressEditRoute: () => void;
  /** Adds a shadow, for a strip that lies over the page. */
  showFloatScroll?: boolean;
}

/**
 * The tabs, `getItemLayout` and the scroll offset all rely on this width, so a tab of another
 * width would make the strip stop at the wrong place.
 */
const TAB_WIDTH = 137;
/**
 * Space before the first tab. It is part of the content, so `getItemLayout` must add it to each
 * offset: the tab at position 2 starts at 12 + 137 * 2 = 286.
 */
const LEAD = 12;

/** A strip with the days of a trip. It is rounded at its left and reaches to the right edge of the screen. */
export function DayWiseNavigator({
  cityNames,
  currentScrollItem,
  onPressTab,
  onPressEditRoute,
  showFloatScroll,
}: DayWiseNavigatorProps) {
  const strip = useRef<FlatList<string>>(null);
  // Leaves out `LEAD`, so the marked tab comes to rest 12 from the strip's left edge. Position 3
  // gives 411, while its tab starts at 423.
  const offset = TAB_WIDTH * currentScrollItem;
  // Follows a change of the marked day with an animation. `onContentSizeChange` repeats the scroll
  // without one, because the content may not have its full width yet when this effect first runs.
  useEffect(() => strip.current?.scrollToOffset({ offset }), [offset]);

  return (
    <Row height={44} {...roundLeft} backgroundColor="surface" style={showFloatScroll && styles.floating}>
      <Pressable
        flexDirection="row"
        alignItems="center"
        gap={8}
        width={112}
        paddingLeft={14}
        {...roundLeft}
        backgroundColor="primary011"
        onPress={() => onPressEditRoute()}
      >
        <Icon name="Edit" width={14} fill="textInverse" />
        <Text variant="captionStrong" lineHeight={14} paddingRight={12} color="textInverse">
          {'Edit cities & routes    '}
        </Text>
      </Pressable>
      <FlatList
        ref={strip}
        horizontal
        role="tablist"
        data={cityNames}
        extraData={currentScrollItem}
        getItemLayout={(_, index) => ({ index, length: TAB_WIDTH, offset: LEAD + TAB_WIDTH * index })}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tabs}
        onContentSizeChange={() => strip.current?.scrollToOffset({ offset, animated: false })}
        renderItem={({ item, index }) => (
          <DayTab
            position={index}
            cityName={item}
            isCurrent={index === currentScrollItem}
            onPress={onPressTab}
          />
        )}
      />
    </Row>
  );
}

interface DayTabProps {
  position: number;
  cityName: string;
  isCurrent: boolean;
  onPress: (position: number) => void;
}

/**
 * Takes the shared callback and its own position instead of a closure per tab. When the mark
 * moves, only the tabs that lose or gain it have to render again, provided the parent passes the
 * same `onPressTab` each time.
 */
const DayTab = memo(function DayTab({ position, cityName, isCurrent, onPress }: DayTabProps) {
  const day = position + 1;
  const color = isCurrent ? 'textPrimary' : 'textMuted';
  return (
    <Pressable
      role="tab"
      aria-selected={isCurrent}
      aria-label={`Day ${day}, ${cityName}`}
      flexDirection="row"
      alignItems="center"
      gap={8}
      width={TAB_WIDTH}
      paddingHorizontal={4}
      borderBottomWidth={2}
      borderColor={isCurrent ? 'textPrimary' : 'divider'}
      onPress={() => onPress(position)}
    >
      <Box
        alignItems="center"
        justifyContent="center"
        width={28}
        height={28}
        borderRadius={14}
        backgroundColor={isCurrent ? 'primary006' : 'neutral009'}
      >
        <Text variant="captionStrong" color={color}>{`D${day}`}</Text>
      </Box>
      <Text variant="semiBold" numberOfLines={1} color={color}>
        {cityName}
      </Text>
    </Pressable>
  );
});

/**
 * Used by the strip and by the edit button at its left end, whose background would otherwise cover
 * the rounded corners.
 */
const roundLeft = { borderTopLeftRadius: 12, borderBottomLeftRadius: 12 };

/**
 * The wide padding at the right gives the last tabs room to scroll further towards the left edge,
 * where the marked day is placed.
 */
const styles = StyleSheet.create({
  floating: { boxShadow: `0 2px 12px ${CONSTANT_darkOverlayAlpha(0.25)}` },
  tabs: { paddingLeft: LEAD, paddingRight: 160 },
});
