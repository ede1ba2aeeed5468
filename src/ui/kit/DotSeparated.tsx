/*
 * Lays items out in a row with a small dot before each but the first; texts and numbers are
 * wrapped in `Text`, elements are drawn as they are.
 */
import { Fragment, type ReactNode } from 'react';

import { Box, type BoxProps } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text, type TextProps } from '#/ui/primitives/Text';

interface DotSeparatedProps extends BoxProps {
  /** Those that are missing are passed over. */
  items: readonly ReactNode[];
  textProps?: TextProps;
  dotProps?: BoxProps;
}

/** Short facts in one line, with dots between them. */
export function DotSeparated({ items, textProps, dotProps, ...props }: DotSeparatedProps) {
  // Empty items go before the index is counted, so '2 h', null, 'Nonstop' get one dot. The number
  // 0 is dropped too.
  return (
    <Row alignItems="center" {...props}>
      {items.filter(Boolean).map((item, index) => (
        <Fragment key={index}>
          {index > 0 && (
            <Box width={4} height={4} borderRadius={4} backgroundColor="neutral003" {...dotProps} />
          )}
          {typeof item === 'object' ? item : <Text {...textProps}>{item}</Text>}
        </Fragment>
      ))}
    </Row>
  );
}
