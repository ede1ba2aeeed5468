import type { StyleProp, ViewStyle } from 'react-native';

import type { PocCard } from '#/features/shared/homeRouting/tripIntroductions';
import { readRecords } from '#/foundation/utils/readRecords';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Entrance, type EntranceMotion } from '#/ui/motion/Entrance';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';

export interface AgentPocCardsProps {
  pocCardData: readonly PocCard[];
  animation?: EntranceMotion;
  /** In milliseconds, like the other times. */
  delay?: number;
  duration?: number;
  /** The time from one card's entrance to the next. */
  successiveDelay?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** What the traveller can ask the travel team for. */
export function AgentPocCards({
  pocCardData,
  animation,
  delay = 0,
  duration = 0,
  successiveDelay = 0,
  containerStyle,
}: AgentPocCardsProps) {
  return (
    <Column gap={8} style={containerStyle}>
      {readRecords(pocCardData).map(({ iconName, title, description }, index) => (
        <Entrance key={title} motion={animation} delay={delay + index * successiveDelay} duration={duration}>
          <Row gap={12} padding={12} borderRadius={8} backgroundColor="accent001">
            <FontIcon name={iconName} size={14} color={theme.colors.neutral005} style={{ marginTop: 2 }} />
            <Column flex={1} gap={2}>
              <Text variant="semiBold" color="textPrimary">
                {title}
              </Text>
              <Text fontSize={13} lineHeight={18} color="textSecondary">
                {description}
              </Text>
            </Column>
          </Row>
        </Entrance>
      ))}
    </Column>
  );
}
