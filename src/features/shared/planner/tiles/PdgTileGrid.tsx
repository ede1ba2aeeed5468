/*
 * Lays tiles out in centred rows that wrap; the tiles set their own widths.
 */
import type { ReactNode } from 'react';

import { Row } from '#/ui/primitives/Row';

export function PdgTileGrid({ children }: { children: ReactNode }) {
  return (
    <Row flexWrap="wrap" justifyContent="center" columnGap={12} rowGap={20} paddingTop={8} paddingBottom={24}>
      {children}
    </Row>
  );
}
