import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { SCREEN_LOYALTY_COIN } from '#/foundation/constants/routeNames';
import { referNow } from '#/foundation/links/referNow';
import { navigateTo } from '#/foundation/navigation/navigationService';
import { TextLink } from '#/ui/common/buttons/TextLink';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_whiteAlpha, theme } from '#/ui/tokens/colors';
import { CONSTANT_FLAG_BG } from '#/ui/tokens/images';

const { primary002, primary004 } = theme.colors;

/** Asks the user to bring friends. */
export function ReferNowCard({ callback }: { callback?: () => void }) {
  return (
    <Box minHeight={182} padding={20} borderRadius={12} overflow="hidden">
      <LinearGradient
        colors={[primary002, primary004]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      <SmartImage source={CONSTANT_FLAG_BG()} style={styles.flag} />
      <Text role="heading" variant="title" width="80%" marginBottom={8} color="textInverse">
        Refer and earn QLM Coins instantly
      </Text>
      <Text fontSize={14} lineHeight={20} marginBottom={16} color="textInverse">
        {'Earn coins immediately once your referral downloads the app and signs up. '}
        <TextLink
          color="neutral001"
          onPress={() => navigateTo(SCREEN_LOYALTY_COIN, { knowMoreAboutReferral: true })}
        >
          Know more
        </TextLink>
      </Text>
      <Touchable
        flexDirection="row"
        alignItems="center"
        alignSelf="flex-start"
        justifyContent="center"
        gap={4}
        width={113}
        height={36}
        marginTop="auto"
        borderRadius={4}
        backgroundColor={CONSTANT_whiteAlpha(0.8)}
        onPress={() => {
          callback?.();
          void referNow();
        }}
      >
        <Text variant="semiBold" fontSize={14} color="primary004">
          Refer now
        </Text>
        <Icon name="ChevronRight" width={12} fill="primary004" />
      </Touchable>
    </Box>
  );
}

const styles = StyleSheet.create({
  flag: { position: 'absolute', top: 0, right: 0, width: 100, height: 100 },
});
