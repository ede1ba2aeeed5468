/*
 * Draws the head of the feedback panel, a thumb on a background shape that lies across the panel's
 * upper edge. For a positive answer the shape makes one half turn, while the thumb stays upright
 * because it is outside the animated view. For a negative answer nothing moves.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { Picture } from '#/platform/media/Picture';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_thumbsDownIcon, CONSTANT_thumbsUpIcon } from '#/ui/tokens/glyphNames';
import { CONSTANT_negativeBackgroundShape, CONSTANT_positiveBackgroundShape } from '#/ui/tokens/images';

const SIZE = 88;

/** The rounded top of the panel, with a thumb on its edge. */
export function FeedbackTitleIllustration({ isPositive }: { isPositive: boolean }) {
  // Kept in state so that later renders go on with the same value and don't set the turn back to
  // its start.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isPositive)
      Animated.timing(turn, { toValue: 1, duration: 1500, useNativeDriver: hasNativeAnimation }).start();
  }, [turn, isPositive]);
  // Turns progress into an angle: 0.5 gives 90deg. A negative answer starts no animation and rests
  // at 0deg.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });

  return (
    <Box alignItems="center" height={94}>
      <Box
        position="absolute"
        top={47}
        bottom={-1}
        left={0}
        right={0}
        borderTopLeftRadius={24}
        borderTopRightRadius={24}
        backgroundColor="surface"
      />
      <Box alignItems="center" justifyContent="center" width={SIZE} height={SIZE}>
        <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ rotate }] }]}>
          <Picture
            source={isPositive ? CONSTANT_positiveBackgroundShape : CONSTANT_negativeBackgroundShape}
            accessibilityLabel=""
            style={{ width: SIZE, height: SIZE }}
          />
        </Animated.View>
        <FontIcon
          name={isPositive ? CONSTANT_thumbsUpIcon : CONSTANT_thumbsDownIcon}
          size={30}
          color={theme.colors.textInverse}
        />
      </Box>
    </Box>
  );
}
