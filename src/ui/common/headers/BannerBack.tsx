import { useNavigation } from '@react-navigation/native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { LinearGradient } from '#/ui/kit/LinearGradient';
import { Icon } from '#/ui/primitives/Icon';
import { CONSTANT_darkGradientAlpha, CONSTANT_whiteAlpha } from '#/ui/tokens/colors';

/** A back button over the picture at the top of a page, on a shade of this height. Place it after the picture. */
export function BannerBack({ shadeHeight }: { shadeHeight: number }) {
  const navigation = useNavigation();
  return (
    <LinearGradient
      colors={[CONSTANT_darkGradientAlpha(0.63), CONSTANT_darkGradientAlpha(0)]}
      position="absolute"
      top={0}
      left={0}
      right={0}
      height={shadeHeight}
      padding={20}
    >
      <Touchable
        aria-label="Back"
        alignItems="center"
        justifyContent="center"
        width={32}
        height={32}
        borderRadius={16}
        backgroundColor={CONSTANT_whiteAlpha(0.25)}
        onPress={() => navigation.goBack()}
      >
        <Icon name="ArrowLeft" fill="textInverse" />
      </Touchable>
    </LinearGradient>
  );
}
