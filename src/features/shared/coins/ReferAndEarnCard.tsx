/*
 * Invites the user to refer friends, with a title, a description, a picture and a button that
 * calls `referNow`. Only the button reacts to a press, not the whole card. The component has no
 * state and reads no store: its texts, size and shadow come from the props, and the size variant
 * also decides how the button looks.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { referNow } from '#/foundation/links/referNow';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_black2, theme } from '#/ui/tokens/colors';
import { CONSTANT_ReferBg } from '#/ui/tokens/images';
import { CONSTANT_elevationFive } from '#/ui/tokens/layout';

interface ReferAndEarnCardProps {
  title?: string;
  description?: string;
  /** "small" is for a card in a horizontal list. Otherwise the card takes the full width. */
  variant?: 'small' | '';
  /** Gives the card a shadow. */
  animDone?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * `LinearGradient` needs real colour values, not token names such as "primary004", which the texts
 * and icons here accept.
 */
const { primary001, primary006 } = theme.colors;

/** Shares the user's referral code. */
export function ReferAndEarnCard({
  title = 'Refer and earn upto 550 coins!',
  description = 'Earn 50 coins for every friend who joins and extra 500 coins when they book',
  variant = '',
  animDone = false,
  containerStyle,
}: ReferAndEarnCardProps) {
  // The small card is 200 wide with a padding of 12 and a title of 16, the other one fills its
  // parent with 16 and 18. Only the large one has a filled button; the small one shows bare text
  // with an arrow.
  const isSmall = variant === 'small';
  // Spreading `false` adds no props, so there is no shadow until `animDone` is set. `style` comes
  // after that spread, so the shadow's props can't replace `containerStyle`.
  return (
    <Box
      justifyContent="space-between"
      gap={8}
      width={isSmall ? 200 : '100%'}
      marginTop={25}
      padding={isSmall ? 12 : 16}
      borderRadius={8}
      overflow="hidden"
      {...(animDone && CONSTANT_elevationFive)}
      style={containerStyle}
    >
      <LinearGradient
        colors={[primary001, primary006]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      <SmartImage
        source={CONSTANT_ReferBg}
        resizeMode="contain"
        style={isSmall ? styles.smallPicture : styles.picture}
      />
      <Text
        variant="semiBold"
        fontSize={isSmall ? 16 : 18}
        lineHeight={isSmall ? 20 : 22}
        color={CONSTANT_black1}
      >
        {title}
      </Text>
      <Text width={isSmall ? undefined : '70%'} variant="small" color={CONSTANT_black2}>
        {description}
      </Text>
      <Touchable
        flexDirection="row"
        alignItems="center"
        alignSelf="flex-start"
        gap={6}
        onPress={() => void referNow()}
        {...(!isSmall && { ...styles.button, backgroundColor: 'primary002' })}
      >
        <Text variant="semiBold" fontSize={14} color={isSmall ? 'primary004' : 'neutral001'}>
          Refer now
        </Text>
        <Icon name="ArrowRight" width={14} fill={isSmall ? 'primary004' : 'neutral001'} />
      </Touchable>
    </Box>
  );
}

/**
 * The pictures take no room in the layout, which is why the large card holds its description to
 * 70% of the width. On a card 350 wide, 38% would be 133, so the maximum of 120 applies, and the
 * ratio of 1.2 makes the picture 100 high. `button` is spread as props and not passed as a style.
 */
const styles = StyleSheet.create({
  picture: { position: 'absolute', right: 0, bottom: 0, width: '38%', maxWidth: 120, aspectRatio: 1.2 },
  smallPicture: { position: 'absolute', right: 0, bottom: 0, width: 72, height: 60 },
  button: { marginTop: 8, paddingHorizontal: 16, paddingVertical: 10, borderRadius: 4 },
});
