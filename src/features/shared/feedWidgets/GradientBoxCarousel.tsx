import type { ReactNode, Ref } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';

import { Each } from '#/ui/common/errors/Each';

import { colorOfBox } from './boxGradient';
import { GradientBox, type GradientBoxData } from './GradientBox';

export interface GradientBoxCarouselProps {
  data?: readonly (GradientBoxData & { gradientColor?: string })[];
  /** Drawn in place of the boxes from `data`. */
  children?: ReactNode;
  /** The space before the first box and after the last. */
  firstMargin?: number;
  containerStyle?: StyleProp<ViewStyle>;
  onScroll?: () => void;
  scrollRef?: Ref<ScrollView>;
}

/** Pictures side by side, from one edge of the screen to the other. */
export function GradientBoxCarousel({
  data,
  children,
  firstMargin = 0,
  containerStyle,
  onScroll,
  scrollRef,
}: GradientBoxCarouselProps) {
  return (
    <ScrollView
      ref={scrollRef}
      horizontal
      showsHorizontalScrollIndicator={false}
      onScroll={onScroll}
      scrollEventThrottle={100}
      style={[{ flexGrow: 0 }, containerStyle]}
      contentContainerStyle={{ alignItems: 'center', gap: 8, paddingHorizontal: firstMargin }}
    >
      {children ?? (
        <Each of={data}>
          {(box, index) => <GradientBox {...box} gradientColor={box.gradientColor || colorOfBox(index)} />}
        </Each>
      )}
    </ScrollView>
  );
}
