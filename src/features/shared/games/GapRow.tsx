/*
 * Draws one table row with three stacked bars in its first cell and nothing in the others. It
 * takes the same cells as a leaderboard row, so its widths and backgrounds continue the columns
 * above and below.
 */
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import type { Color } from '#/ui/primitives/StyleProps';

import type { RowCell } from './LeaderBoardTableRow';
import { TableCell } from './TableCell';

/** Stands for the players between the listed ones and the user. `column` gives its widths and backgrounds. */
export function GapRow({ column, color = 'textInverse' }: { column: readonly RowCell[]; color?: Color }) {
  // The row reads as a single element, "More players". Its bars are centred only in a first cell
  // of flex 1 beside others; a wider or lone cell has them at the left.
  return (
    <Row accessible role="row" aria-label="More players" alignItems="stretch" height={40}>
      {column.map(({ flex, backgroundColor = 'primary017' }, index) => (
        <TableCell
          key={index}
          flex={flex}
          justifyContent={flex === 1 && column.length > 1 ? 'center' : 'flex-start'}
          backgroundColor={backgroundColor}
        >
          {index === 0 && (
            <Box gap={3}>
              {[0, 1, 2].map((bar) => (
                <Box key={bar} width={3} height={4} borderRadius={2} backgroundColor={color} />
              ))}
            </Box>
          )}
        </TableCell>
      ))}
    </Row>
  );
}
