/*
 * Draws the title row of a leaderboard from a list of columns. Each column becomes a TableCell,
 * which applies its width share and alignment, around a semi-bold text.
 */
import { Row } from '#/ui/primitives/Row';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';

import { TableCell, type TableColumn } from './TableCell';

/**
 * Colour and size are set per column, and the cells below don't inherit them.
 */
interface HeaderColumn extends TableColumn {
  color?: Color;
  fontSize?: number;
}

interface LeaderBoardTableHeaderProps {
  column: readonly HeaderColumn[];
  backgroundColor?: Color;
  height?: number;
}

export function LeaderBoardTableHeader({
  column,
  backgroundColor = 'primary015',
  height = 40,
}: LeaderBoardTableHeaderProps) {
  // The line height follows the font size, so 13 gives 17. Titles may shrink and wrap within their
  // cell, but the row's height stays fixed.
  return (
    <Row role="row" alignItems="stretch" height={height} backgroundColor={backgroundColor}>
      {column.map(({ flex, text, justifyContent, color = 'primary014', fontSize = 13 }, index) => (
        <TableCell key={index} role="columnheader" flex={flex} justifyContent={justifyContent}>
          <Text
            variant="semiBold"
            color={color}
            fontSize={fontSize}
            lineHeight={fontSize + 4}
            flexShrink={1}
            textAlign="center"
          >
            {text}
          </Text>
        </TableCell>
      ))}
    </Row>
  );
}
