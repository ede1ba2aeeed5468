/*
 * Tells the traveller that the video has arrived and which reward follows, with one button that
 * leads home. It takes no parameters and makes no request: the amount and the waiting time are
 * fixed texts, so a change of the reward has to be made here by hand. The preview replaces itself
 * with this screen, which leaves the terms directly below it, and `goHome` goes past them.
 */
import { SCREEN_POST_BOOKING_HOME } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { Picture } from '#/platform/media/Picture';
import { GradientButton } from '#/ui/common/buttons/GradientButton';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_loyaltyCoinEarned } from '#/ui/tokens/images';

export function TestimonialUploadSuccessScreen({ navigation }: ScreenProps) {
  // The home is usually open below, with the terms on top of it: `replace` would open a second one.
  const goHome = () => navigation.popTo(SCREEN_POST_BOOKING_HOME);

  // The radius of 70 is just over half of 139, which makes the box a full circle. The inner `Text`
  // is nested so that the bold words flow within the same paragraph.
  return (
    <Screen footer={<GradientButton text="Back to Home" width="90%" marginVertical={16} onPress={goHome} />}>
      <Column flex={1} alignItems="center" justifyContent="center" gap={8} padding={32}>
        <Box
          alignItems="center"
          justifyContent="center"
          width={139}
          height={139}
          marginBottom={24}
          borderRadius={70}
          backgroundColor="yellow001"
        >
          <Picture
            source={CONSTANT_loyaltyCoinEarned}
            contentFit="contain"
            accessibilityLabel=""
            style={{ width: 90, height: 90 }}
          />
        </Box>
        <Text fontSize={17} lineHeight={22} color="textPrimary">
          Congratulations! You’ve got
        </Text>
        <Text role="heading" variant="title" fontSize={26} lineHeight={32} color="textPrimary">
          100 QLM Coins
        </Text>
        <Text variant="body" marginTop={8} textAlign="center" color="textSecondary">
          Qlm coins will be credited in your account in next{' '}
          <Text variant="bodyStrong">5 business days.</Text> Keep adding more videos to collect more.
        </Text>
      </Column>
    </Screen>
  );
}
