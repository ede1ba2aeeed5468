/*
 * Greets the user with a picture and a short text above a button. Only picture and text scroll;
 * the button lies outside the scroll view, so it stays in reach on low screens. What the button
 * does is left to the parent.
 */
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';

import { useWindowSize } from '#/platform/display/window';
import { PrimaryButton } from '#/ui/common/buttons/PrimaryButton';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { SectionTitle } from '#/ui/common/layout/SectionTitle';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_travelProfileWelcome } from '#/ui/tokens/images';

interface TravelProfileIntroProps {
  onClickContinue: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

export function TravelProfileIntro({ onClickContinue, containerStyle }: TravelProfileIntroProps) {
  // The 64 is the box's padding of 32 on both sides and must change with it. A window 360 wide
  // leaves 296, and the ratio 626 / 592 then makes the picture 313 high.
  const width = useWindowSize().width - 64;
  return (
    <Box flex={1} paddingHorizontal={32} paddingBottom={24} style={containerStyle}>
      <ScrollView showsVerticalScrollIndicator={false} style={{ marginBottom: 16 }}>
        <SmartImage
          source={CONSTANT_travelProfileWelcome()}
          style={{ width, height: (width * 626) / 592, borderRadius: 4, marginBottom: 40 }}
        />
        <SectionTitle
          smallTitle="Hello,"
          title="It’s time to explore the world, your way!"
          titleNumberOfLines={2}
          description="Tell us what’s on top of your bucket list & we’ll curate a list of exclusive experiences for you."
        />
      </ScrollView>
      <PrimaryButton text="Sure, let’s do this" clickAction={onClickContinue} />
    </Box>
  );
}
