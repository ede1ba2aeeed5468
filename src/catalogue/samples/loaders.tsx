/*
 * Shows loaders that block the screen, run as a line or strip, refresh a list or draw a
 * percentage. Those that must go away again take their state from useTwoSeconds, which a press or
 * a pull switches on and a timer switches off. The others are drawn with fixed props.
 */
import { useEffect, useState } from 'react';

import type { Samples } from '#/catalogue/stories';
import { CircularPercentIndicator } from '#/ui/common/loaders/CircularPercentIndicator';
import { FullScreenLoader } from '#/ui/common/loaders/FullScreenLoader';
import { LoadingLine } from '#/ui/common/loaders/LoadingLine';
import { LoadingStrip } from '#/ui/common/loaders/LoadingStrip';
import { RefreshScrollView } from '#/ui/common/loaders/RefreshScrollView';
import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_firstColor, CONSTANT_shade2 } from '#/ui/tokens/colors';

/** On for two seconds each time it is switched on. */
function useTwoSeconds() {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    // The effect also runs on mount and after the timer has switched the state off; neither needs
    // a new timer.
    if (!isOn) return;
    const timer = setTimeout(() => setIsOn(false), 2000);
    // Clears the pending timer when the sample unmounts, so it does not fire for a component that
    // is gone.
    return () => clearTimeout(timer);
  }, [isOn]);
  // Switching on while already on changes no state, so the effect does not run again and the time
  // is not extended: a second press after 1.5 seconds still ends at 2. `as const` keeps the pair a
  // tuple, so each part has its own type when destructured.
  return [isOn, () => setIsOn(true)] as const;
}

/**
 * For 'Picture' nativeLoader stays undefined, which leaves the choice of loader to
 * FullScreenLoader.
 */
function Blocked({ nativeLoader }: { nativeLoader?: boolean }) {
  const [isBlocked, block] = useTwoSeconds();
  return (
    <>
      <Button text="Block for two seconds" margin={16} onPress={block} />
      <FullScreenLoader isVisible={isBlocked} nativeLoader={nativeLoader} />
    </>
  );
}

export const fullScreenLoaderSamples: Samples = {
  Picture: () => <Blocked />,
  Spinner: () => <Blocked nativeLoader />,
};

export const loadingLineSamples: Samples = {
  Visible: () => <LoadingLine isVisible />,
  'High, hidden': () => (
    <>
      <LoadingLine isVisible height={6} />
      <LoadingLine isVisible={false} height={6} />
    </>
  ),
};

export const loadingStripSamples: Samples = { 'Of a card': () => <LoadingStrip height={160} /> };

/**
 * Draws the same forty rows either through a FlatList or as children of a scroll view, with the
 * same refresh props, so the two can be compared.
 */
function List({ inList }: { inList?: boolean }) {
  const [isRefreshing, refresh] = useTwoSeconds();
  const own = { refreshing: isRefreshing, onRefresh: refresh, horizontalPadding: 16 };
  // The names run from 'Booking 1' to 'Booking 40' and are unique, which lets draw() use them as
  // keys.
  const names = Array.from({ length: 40 }, (_, index) => `Booking ${index + 1}`);
  const draw = (name: string) => (
    <Text key={name} paddingVertical={16}>
      {name}
    </Text>
  );
  // The padding alone makes each row at least 32 high, 1280 for all forty, so a box of 300 leaves
  // plenty to scroll.
  return (
    <Box height={300}>
      {inList ? (
        <RefreshScrollView
          scrollComponent="FlatList"
          {...own}
          data={names}
          renderItem={({ item }) => draw(item)}
        />
      ) : (
        <RefreshScrollView {...own}>{names.map(draw)}</RefreshScrollView>
      )}
    </Box>
  );
}

export const refreshScrollViewSamples: Samples = {
  'Scroll view': () => <List />,
  List: () => <List inList />,
};

/**
 * Covers both ends of the range and the quarters between them; the percentages are distinct and so
 * serve as keys.
 */
export const circularPercentIndicatorSamples: Samples = {
  'From 0 to 100': () => (
    <Row gap={12} padding={16} flexWrap="wrap" backgroundColor="neutral006">
      {[0, 25, 50, 75, 100].map((percent) => (
        <CircularPercentIndicator
          key={percent}
          percent={percent}
          width={80}
          height={80}
          completedColor={CONSTANT_firstColor}
          incompleteColor={CONSTANT_shade2}
        />
      ))}
    </Row>
  ),
};
