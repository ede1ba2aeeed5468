import type { PropsWithChildren } from 'react';

import type { Samples } from '#/catalogue/stories';
import { Box, type BoxProps } from '#/ui/primitives/Box';

export const Padded = ({ children }: PropsWithChildren) => (
  <Box gap={16} padding={16}>
    {children}
  </Box>
);

/** Fills the preview, and keeps a page's height among other samples. */
export const Page = (props: BoxProps) => <Box flex={1} minHeight={560} {...props} />;

export const Centred = (props: BoxProps) => (
  <Box flex={1} alignItems="center" justifyContent="center" padding={16} {...props} />
);

/** For components that leave the page's margins to the screen around them. */
export const padded = (samples: Samples): Samples =>
  Object.fromEntries(
    Object.entries(samples).map(([title, Sample]) => [
      title,
      () => (
        <Padded>
          <Sample />
        </Padded>
      ),
    ]),
  );
