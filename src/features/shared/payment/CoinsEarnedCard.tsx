import { StyleSheet } from 'react-native';

import { SmartImage } from '#/ui/common/images/SmartImage';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { LinearGradient } from '#/ui/kit/LinearGradient';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_homeIcon } from '#/ui/tokens/glyphNames';
import { CONSTANT_Membership } from '#/ui/tokens/images';
import { CONSTANT_elevationFive } from '#/ui/tokens/layout';

interface CoinsEarnedCardProps {
  domestic: number;
  international: number;
  /** Gives the card a shadow, once it has slid in. */
  animDone: boolean;
}

const { primary003, primary007, textInverse } = theme.colors;

export function CoinsEarnedCard({ domestic, international, animDone }: CoinsEarnedCardProps) {
  return (
    <LinearGradient
      colors={[primary003, primary007]}
      gap={6}
      padding={20}
      borderRadius={8}
      overflow="hidden"
      {...(animDone && CONSTANT_elevationFive)}
    >
      <SmartImage source={CONSTANT_Membership} style={styles.picture} />
      <Text variant="body" color="textInverse">
        Yaay! you have earned
      </Text>
      <Text variant="title" fontSize={28} lineHeight={34} color="textInverse">
        {`${domestic + international} coins`}
      </Text>
      {international !== 0 && (
        <Row alignItems="center" gap={8}>
          <Icon name="Global" width={14} fill="textInverse" />
          <Text color="textInverse">{`${international} international coins`}</Text>
        </Row>
      )}
      {domestic !== 0 && (
        <Row alignItems="center" gap={8}>
          <FontIcon name={CONSTANT_homeIcon} size={14} color={textInverse} />
          <Text color="textInverse">{`${domestic} domestic coins`}</Text>
        </Row>
      )}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({ picture: { ...StyleSheet.absoluteFill, opacity: 0.5 } });
