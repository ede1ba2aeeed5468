import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useWindowSize } from '#/platform/display/window';
import { Animation } from '#/ui/animations/Animation';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { followPage } from '#/ui/common/pages/followPage';

import type { IntroPage } from './IntroCarousel';

interface IntroCoverImagesProps {
  appIntroData: readonly IntroPage[];
  /** How far the pages are scrolled. Without it all pictures are seen, one below the other. */
  scrollX?: Animated.Value;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The pictures of all pages in one place, where each fades into the next. */
export function IntroCoverImages({ appIntroData, scrollX, containerStyle }: IntroCoverImagesProps) {
  const { width } = useWindowSize();
  const pictures = appIntroData.map(({ title, image, animation }, page) => {
    const opacity = scrollX && followPage(scrollX, { page, width, away: 0, shown: 1 });
    const scale = scrollX && followPage(scrollX, { page, width, away: 0.8, shown: 1 });
    const motion = scale && [StyleSheet.absoluteFill, { opacity, transform: [{ scale }] }];
    return (
      <Animated.View key={title} style={motion ?? containerStyle}>
        {animation ? (
          <Animation source={animation} autoPlay />
        ) : (
          <SmartImage source={typeof image === 'string' ? { uri: image } : image} style={styles.picture} />
        )}
      </Animated.View>
    );
  });
  return scrollX ? <View style={containerStyle}>{pictures}</View> : pictures;
}

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
