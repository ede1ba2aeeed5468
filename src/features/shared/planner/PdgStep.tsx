import type { ReactNode } from 'react';

import { Header } from '#/ui/common/headers/Header';
import { Box } from '#/ui/primitives/Box';

/** The frame of a step. The `Screen` around the whole wizard keeps clear of the system's bars and the keyboard. */
export function PdgStep({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Box flex={1} backgroundColor="surface">
      <Header title={title} height={56} paddingTop={0} />
      {children}
    </Box>
  );
}
