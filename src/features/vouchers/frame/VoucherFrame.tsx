import { observer } from 'mobx-react-lite';
import { useState, type ReactNode } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { readEach } from '#/stores/machinery/readEach';
import { rootStore } from '#/stores/rootStore';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { ScreenStatusBar } from '#/ui/common/layout/ScreenStatusBar';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Column } from '#/ui/primitives/Column';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_darkOverlayAlpha } from '#/ui/tokens/colors';

import { HEADER_HEIGHT, VoucherParallaxHeader, type VoucherHeaderContent } from './VoucherParallaxHeader';
import { BAR_HEIGHT, VoucherStickyHeader } from './VoucherStickyHeader';

export interface VoucherFrameProps {
  navigation: { goBack: () => void };
  /** `barText` takes the header's place once it has scrolled away. */
  header: () => VoucherHeaderContent & { barText: string };
  /** What stands on the ticket. Each is drawn on its own, so that a damaged record costs no more than a part. */
  parts: readonly (() => ReactNode)[];
}

/** How far the header must come back before the bar goes, so that a trembling finger doesn't make it flicker. */
const SLACK = 16;

/** The screen of every voucher: a picture that scrolls away, and a ticket below it. */
export const VoucherFrame = observer(function VoucherFrame({ navigation, header, parts }: VoucherFrameProps) {
  const { top, bottom } = useEdgeInsets();
  const [scroll] = useState(() => new Animated.Value(0));
  const [isHeaderVisible, setIsHeaderVisible] = useState(true);

  const { barText = '', ...content } = readEach([header], (read) => read())[0] ?? {};

  const followHeader = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const covered = nativeEvent.contentOffset.y + BAR_HEIGHT;
    setIsHeaderVisible((isVisible) => covered < HEADER_HEIGHT - (isVisible ? 0 : SLACK));
  };

  return (
    <Screen edges={[]}>
      <ScreenStatusBar style={isHeaderVisible ? 'light' : 'dark'} />
      <Animated.ScrollView
        bounces={false}
        overScrollMode="never"
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scroll } } }], {
          useNativeDriver: hasNativeAnimation,
          listener: followHeader,
        })}
        contentContainerStyle={{ paddingBottom: bottom + 16 }}
      >
        <VoucherParallaxHeader
          {...content}
          scroll={scroll}
          isBeingBooked={rootStore.itineraries.isBeingBooked}
        />
        <Column paddingTop={16} paddingHorizontal={24}>
          {parts.map((draw, index) => (
            <WidgetBoundary key={index} data={draw}>
              <Part draw={draw} />
            </WidgetBoundary>
          ))}
        </Column>
      </Animated.ScrollView>
      {isHeaderVisible ? (
        <CloseButton
          position="absolute"
          top={top + 12}
          left={16}
          width={32}
          height={32}
          borderRadius={16}
          backgroundColor={CONSTANT_darkOverlayAlpha(0.4)}
          iconProps={{ width: 16, fill: 'neutral001' }}
          onPress={navigation.goBack}
        />
      ) : (
        <VoucherStickyHeader text={barText} action={navigation.goBack} />
      )}
    </Screen>
  );
});

const Part = ({ draw }: { draw: () => ReactNode }) => draw();
