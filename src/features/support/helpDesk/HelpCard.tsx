/*
 * Frames a group of rows in a bordered card with a shadow, under an optional heading.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_elevationTwo } from '#/ui/tokens/layout';

interface HelpCardProps {
  /**
   * Without a title the whole heading row is left out, and `link` with it.
   */
  title?: string;
  /** A link at the right of the title. */
  link?: ReactNode;
  children: ReactNode;
}

/** A group of rows of the help desk. */
export function HelpCard({ title, link, children }: HelpCardProps) {
  // The lines between the rows are the card's `divider` background, seen through a gap of 1. So
  // each row has to bring a background of its own, as `HelpSectionTile` does with `surface`.
  return (
    <Column gap={12} margin={16}>
      {title ? (
        <Row alignItems="center" justifyContent="space-between">
          <Text role="heading" variant="smallStrong" color="textMuted">
            {title}
          </Text>
          {link}
        </Row>
      ) : null}
      <Column
        gap={1}
        overflow="hidden"
        borderWidth={StyleSheet.hairlineWidth}
        borderRadius={4}
        borderColor="outline"
        backgroundColor="divider"
        {...CONSTANT_elevationTwo}
      >
        {children}
      </Column>
    </Column>
  );
}
