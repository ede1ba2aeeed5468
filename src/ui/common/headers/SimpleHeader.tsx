import type { ReactNode } from 'react';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2 } from '#/ui/tokens/colors';
import { layoutConstants } from '#/ui/tokens/layout';

export interface SimpleHeaderProps {
  title: string;
  navigation: { goBack: () => void };
  /** Called by the back arrow instead of going back. */
  leftAction?: () => void;
  /** Drawn instead of the back arrow. */
  LeftButton?: ReactNode;
  hideBackButton?: boolean;
  /** Drawn instead of the title. */
  TitleComponent?: ReactNode;
  RightButton?: ReactNode;
}

/** With more characters a title would be cut off on a narrow phone. */
const LONG_TITLE = 22;
const onTwoLines = { variant: 'subheading', lineHeight: 18, numberOfLines: 2, textAlign: 'center' } as const;

/** The low white bar of the screens around a booked trip. */
export function SimpleHeader({
  title,
  navigation,
  leftAction,
  LeftButton,
  hideBackButton = false,
  TitleComponent,
  RightButton,
}: SimpleHeaderProps) {
  const { top } = useEdgeInsets();
  const backArrow = (
    <Touchable
      aria-label="Back"
      justifyContent="center"
      height="100%"
      paddingHorizontal={20}
      onPress={() => (leftAction ?? navigation.goBack)()}
    >
      <Icon name="ArrowLeft" width={22} fill={CONSTANT_black2} />
    </Touchable>
  );

  return (
    <Row
      alignItems="center"
      justifyContent="space-between"
      height={layoutConstants.headerHeight + top}
      paddingTop={top}
      backgroundColor="surface"
    >
      {hideBackButton ? emptySlot : (LeftButton ?? backArrow)}
      {TitleComponent ?? (
        <Text
          role="heading"
          variant="title"
          numberOfLines={1}
          color={CONSTANT_black2}
          {...(title.length > LONG_TITLE && onTwoLines)}
        >
          {title}
        </Text>
      )}
      {RightButton ?? emptySlot}
    </Row>
  );
}

const emptySlot = <Box width={62} height={24} />;
