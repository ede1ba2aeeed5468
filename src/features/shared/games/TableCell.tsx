import { Box, type BoxProps } from '#/ui/primitives/Box';

export interface TableColumn {
  /** Its share of the row's width. */
  flex: number;
  text?: string | number;
  justifyContent?: 'center' | 'flex-start';
}

export function TableCell({ justifyContent = 'center', children, ...frame }: BoxProps) {
  const indent = justifyContent === 'flex-start' ? 20 : 0;
  // The indent lies inside the share, so that cells line up however they are aligned.
  return (
    <Box role="cell" {...frame}>
      <Box
        flex={1}
        flexDirection="row"
        alignItems="center"
        justifyContent={justifyContent}
        paddingLeft={indent}
      >
        {children}
      </Box>
    </Box>
  );
}
