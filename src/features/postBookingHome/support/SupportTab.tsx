import type { ReactNode } from 'react';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

export interface SupportTabProps {
  title: string;
  subTitle: string;
  iconElement: ReactNode;
  onPress: () => void;
}

/** A way to get help. */
export function SupportTab({ title, subTitle, iconElement, onPress }: SupportTabProps) {
  return (
    <Touchable
      flex={1}
      alignItems="center"
      justifyContent="center"
      padding={16}
      borderRadius={12}
      backgroundColor="surface"
      onPress={onPress}
    >
      <Box
        alignItems="center"
        justifyContent="center"
        width={50}
        height={50}
        borderRadius={25}
        backgroundColor="green009"
      >
        {iconElement}
      </Box>
      <Row alignItems="center" gap={4} marginTop={14}>
        <Text variant="semiBold" fontSize={15} lineHeight={19} color="textPrimary">
          {title}
        </Text>
        <Icon name="ChevronRight" width={12} fill="neutral004" />
      </Row>
      <Text marginTop={9} variant="small" textAlign="center" color="textMuted">
        {subTitle}
      </Text>
    </Touchable>
  );
}
