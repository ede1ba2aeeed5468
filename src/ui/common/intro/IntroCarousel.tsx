/*
 * Shows pages of text that are swiped or stepped through, over pictures that fade into each other.
 * `usePaging` holds the current page and the scroll position, and the pictures and the bar at the
 * bottom follow that same position. "Next", "Back" and the back button change the page through
 * `goTo`, while a swipe is noticed once the pages rest. After the last page the caller takes over
 * through `nextScreen`. With `preTripIntro`, each page left forwards is reported to analytics.
 */
import { Animated, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { EVENT_VALUE_PROP_SCREEN } from '#/foundation/constants/analyticsEvents';
import { useBackButton } from '#/foundation/navigation/useBackButton';
import { useWindowSize } from '#/platform/display/window';
import type { AnimationSource } from '#/ui/animations/AnimationSource';
import { SectionTitle } from '#/ui/common/layout/SectionTitle';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';

import { IntroActionBar } from './IntroActionBar';
import { IntroCoverImages } from './IntroCoverImages';
import { usePaging } from './usePaging';

export interface IntroPage {
  /**
   * Also the React key of the page and of its picture, so no two pages may share a title.
   */
  title: string;
  description: string;
  /** An address, or a picture of the app. */
  image?: string | number;
  /** Takes the picture's place. */
  animation?: AnimationSource;
}

interface IntroCarouselProps {
  introData: readonly IntroPage[];
  /** "Next" was pressed on the last page. */
  nextScreen: () => void;
  /** The next screen is on its way. */
  isLeaving?: boolean;
  titleTextStyle?: StyleProp<TextStyle>;
  descriptionTextStyle?: StyleProp<TextStyle>;
  coverImageContainerStyle?: StyleProp<ViewStyle>;
  /** Tells analytics how far readers come. */
  preTripIntro?: boolean;
}

/** Introduces something page by page. */
export function IntroCarousel({
  introData,
  nextScreen,
  isLeaving,
  titleTextStyle,
  descriptionTextStyle,
  coverImageContainerStyle,
  preTripIntro = false,
}: IntroCarouselProps) {
  const { width, height } = useWindowSize();
  const { bottom } = useEdgeInsets();

  // Pages count from 0 here and from 1 in analytics: leaving the first page sends a `screenNo` of
  // 1. The `swipe` detail is there only if a swipe led on, not a press.
  const recordLeaving = (page: number, details?: { swipe: true }) => {
    if (!preTripIntro) return;
    recordEvent(EVENT_VALUE_PROP_SCREEN.name, { screenNo: page + 1, timestamp: Date.now(), ...details });
  };
  const { page, scrollX, goTo, pages, onScroll, takeOver } = usePaging({
    width,
    // A swipe from page 0 to 1 is reported as leaving page 0. One from 2 back to 1 is not
    // reported.
    onSwipe: (from, to) => to > from && recordLeaving(from, { swipe: true }),
  });

  useBackButton(page > 0, () => goTo(page - 1));

  // With three pages, pages 0 and 1 lead on and page 2 calls `nextScreen`. With no pages at all,
  // page 0 is neither before the last index of -1 nor equal to it, so nothing happens and nothing
  // is reported.
  const next = () => {
    if (page < introData.length - 1) goTo(page + 1);
    else if (page === introData.length - 1) nextScreen();
    else return;
    // `page` still has the value of this drawing, even after `goTo`, so this names the page being
    // left.
    recordLeaving(page);
  };

  // The order makes the layers: pictures at the back, then the scrolling texts over the whole
  // area, then the bar, which has to come last to receive presses. Each page is exactly as wide as
  // the window, because `usePaging` divides the scroll offset by that width. The bar reaches 32 +
  // 56 = 88 above the bottom inset, so the padding of 120 leaves 32 between it and the text.
  return (
    <Box flex={1} backgroundColor="surface">
      <IntroCoverImages
        appIntroData={introData}
        scrollX={scrollX}
        containerStyle={[{ width, height: height * 0.6 }, coverImageContainerStyle]}
      />
      <Animated.ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        style={StyleSheet.absoluteFill}
        onScroll={onScroll}
        onTouchStart={takeOver}
        scrollEventThrottle={16}
      >
        {introData.map(({ title, description }) => (
          <Box
            key={title}
            justifyContent="flex-end"
            width={width}
            height={height}
            paddingHorizontal={24}
            paddingBottom={120 + bottom}
          >
            <SectionTitle
              title={title}
              description={description}
              containerStyle={{ alignItems: 'center' }}
              titleTextStyle={titleTextStyle}
              descriptionTextStyle={descriptionTextStyle}
            />
          </Box>
        ))}
      </Animated.ScrollView>
      <IntroActionBar
        hasBackButton
        appIntroData={introData}
        scrollX={scrollX}
        clickBackButton={page > 0 ? () => goTo(page - 1) : undefined}
        clickNextButton={next}
        isBusy={isLeaving}
        containerStyle={{ position: 'absolute', right: 32, bottom: 32 + bottom, left: 32 }}
      />
    </Box>
  );
}
