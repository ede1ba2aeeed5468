import { Box, type BoxProps } from '#/ui/primitives/Box';

/** One of several pages side by side. In a browser the Tab key would still find the controls of those out of sight. */
export function SidePage({ isOpen, ...props }: BoxProps & { isOpen: boolean }) {
  const browserProps = { inert: !isOpen };
  return <Box aria-hidden={!isOpen} {...browserProps} {...props} />;
}
