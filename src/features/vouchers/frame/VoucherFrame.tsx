import { StatusBar } from 'expo-status-bar';
import { Children, useState, type ReactNode } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { hasNativeAnimation } from '#/platform/nativeAnimation';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';

import {
  HEADER_HEIGHT,
  VoucherParallaxHeader,
  type VoucherParallaxHeaderProps,
} from './VoucherParallaxHeader';
import { BAR_HEIGHT, VoucherStickyHeader } from './VoucherStickyHeader';

export interface VoucherFrameProps extends Omit<VoucherParallaxHeaderProps, 'onClickClose' | 'scroll'> {
  navigation: { goBack: () => void };
  /** Takes the header's place once it has scrolled away. */
  barText: string;
  /** Drawn in the header instead of its label and title. */
  headerContent?: ReactNode;
  /** The parts of the ticket. One that can't be drawn is left out. */
  children: ReactNode;
}

/** How far the header must come back before the bar goes, so that a trembling finger doesn't make it flicker. */
const SLACK = 16;

/** The screen of every voucher: a picture that scrolls away, and a ticket below it. */
export function VoucherFrame({ navigation, barText, headerContent, children, ...header }: VoucherFrameProps) {
  const { bottom } = useEdgeInsets();
  const [scroll] = useState(() => new Animated.Value(0));
  const [isHeaderVisible, setIsHeaderVisible] = useState(true);

  const followHeader = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const covered = nativeEvent.contentOffset.y + BAR_HEIGHT;
    setIsHeaderVisible((isVisible) => covered < HEADER_HEIGHT - (isVisible ? 0 : SLACK));
  };

  return (
    <Box flex={1} backgroundColor="neutral001">
      <StatusBar style={isHeaderVisible ? 'light' : 'dark'} />
      <Animated.ScrollView
        bounces={false}
        overScrollMode="never"
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scroll } } }], {
          useNativeDriver: hasNativeAnimation,
          listener: followHeader,
        })}
        contentContainerStyle={{ paddingBottom: bottom }}
      >
        <VoucherParallaxHeader {...header} scroll={scroll} onClickClose={navigation.goBack}>
          {headerContent}
        </VoucherParallaxHeader>
        <Column paddingTop={16} paddingHorizontal={24}>
          {Children.map(children, (part) => (
            <WidgetBoundary data={part}>{part}</WidgetBoundary>
          ))}
        </Column>
      </Animated.ScrollView>
      {!isHeaderVisible && <VoucherStickyHeader text={barText} action={navigation.goBack} />}
    </Box>
  );
}
