/*
 * Draws one leaderboard row from a list of cells, each a text in a TableCell. A row is either
 * plain, with a background per cell, or highlighted, with one gradient running behind the whole
 * width. GapRow takes the same cell type, which keeps both kinds of row in line.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { Row } from '#/ui/primitives/Row';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import type { TextVariant } from '#/ui/theme/TextVariant';
import { theme } from '#/ui/tokens/colors';

import { TableCell, type TableColumn } from './TableCell';

/**
 * Fixed for plain rows, and the default for a highlighted one.
 */
const TABLE_ROW_HEIGHT = 56;

/**
 * Without `numberOfLines` a long text wraps, although the row doesn't grow with it.
 */
export interface RowCell extends TableColumn {
  backgroundColor?: Color;
  textColor?: Color;
  variant?: TextVariant;
  numberOfLines?: number;
}

interface LeaderBoardTableRowProps {
  column: readonly RowCell[];
  /** The user's own row: one gradient instead of the cells' backgrounds. */
  highlightUser?: boolean;
  /**
   * The first colour lies at the lower right, the second towards the left edge.
   */
  gradientColors?: readonly [string, string];
  /** Only a highlighted row takes this height. */
  height?: number;
}

export function LeaderBoardTableRow({
  column,
  highlightUser = false,
  gradientColors = [theme.colors.game007, theme.colors.game008],
  height = TABLE_ROW_HEIGHT,
}: LeaderBoardTableRowProps) {
  // The gradient comes before the cells, so it is painted beneath them. The cells must then have
  // no background of their own, or they would cover it.
  return (
    <Row role="row" alignItems="stretch" height={highlightUser ? height : TABLE_ROW_HEIGHT}>
      {highlightUser && (
        <LinearGradient
          colors={gradientColors}
          start={{ x: 0.95, y: 1 }}
          end={{ x: 0, y: 0.35 }}
          style={StyleSheet.absoluteFill}
        />
      )}
      {column.map(
        (
          {
            flex,
            text,
            justifyContent,
            backgroundColor = 'primary017',
            textColor = 'neutral001',
            variant,
            numberOfLines,
          },
          index,
        ) => (
          <TableCell
            key={index}
            flex={flex}
            justifyContent={justifyContent}
            backgroundColor={highlightUser ? undefined : backgroundColor}
          >
            <Text
              variant={variant}
              color={textColor}
              lineHeight={19}
              numberOfLines={numberOfLines}
              flexShrink={1}
            >
              {text}
            </Text>
          </TableCell>
        ),
      )}
    </Row>
  );
}
