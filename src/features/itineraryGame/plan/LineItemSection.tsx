/*
 * Lays out a section of the plan: a centred title with a line and a dot on either side, and the
 * given cards below it at even gaps.
 */
import type { ReactNode } from 'react';

import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

/**
 * The ornaments have no state, so the same elements can be placed on both sides; their mirrored
 * order makes the title symmetrical.
 */
const dot = <Box width={6} height={6} borderRadius={3} backgroundColor="textDisabled" />;
const line = <Box width={48} height={1} backgroundColor="textDisabled" />;

/** Cards under a centred title. */
export function LineItemSection({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Column gap={16} paddingHorizontal={20} paddingVertical={20}>
      <Row alignItems="center" justifyContent="center">
        {dot}
        {line}
        <Text role="heading" variant="title" marginHorizontal={12} color="textPrimary">
          {title}
        </Text>
        {line}
        {dot}
      </Row>
      {children}
    </Column>
  );
}
