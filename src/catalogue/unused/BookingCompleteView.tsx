/*
 * Fills the space it is given with a background picture, two centred texts, an animation that
 * plays by itself and a button at the bottom. The content is fixed, and a caller can only style
 * the container.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { CONSTANT_awsJsonServer } from '#/foundation/config/envConfig';
import { Animation } from '#/ui/animations/Animation';
import { PrimaryButton } from '#/ui/common/buttons/PrimaryButton';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_preLoaderAnimation } from '#/ui/tokens/animations';

/** Celebrates a trip whose bookings are all made. */
export function BookingCompleteView({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  // Keeps the button clear of the system's own bar: an inset of 34 gives it a bottom margin of 34
  // + 24 = 58, and no inset leaves 24.
  const { bottom } = useEdgeInsets();
  // The picture comes first so that everything after it is drawn on top. The inner box with
  // `flex={1}` takes the height that the texts and the button leave over, which centres the
  // animation there and pushes the button down.
  return (
    <Box flex={1} paddingTop={96} style={containerStyle}>
      <SmartImage
        source={{ uri: `${CONSTANT_awsJsonServer}so-feedback/animation-bg.png` }}
        style={StyleSheet.absoluteFill}
      />
      <Text variant="semiBold" textAlign="center" color="textPrimary">
        YAY! BOOKING COMPLETE
      </Text>
      <Text
        variant="semiBold"
        marginTop={8}
        marginHorizontal={48}
        fontSize={22}
        lineHeight={28}
        textAlign="center"
        color="textPrimary"
      >
        Looks like someone’s going on a holiday real soon :)
      </Text>
      <Box flex={1} alignItems="center" justifyContent="center">
        <Box width={200} height={200} borderRadius={12} backgroundColor="surface">
          <Animation source={CONSTANT_preLoaderAnimation} autoPlay />
        </Box>
      </Box>
      <PrimaryButton
        text="Start trip mode"
        containerStyle={{ marginHorizontal: 32, marginBottom: bottom + 24 }}
      />
    </Box>
  );
}
