/*
 * Draws a green outline over the whole tile with a check mark in its top right corner.
 */
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';

/** The mark in the corner of a tile that is chosen. */
export function PdgSelectedBadge() {
  // It lies over the tile's content, so it must let touches through. The corner is shifted by -1
  // to cover the outline, which is 1 wide.
  return (
    <Box
      position="absolute"
      top={0}
      right={0}
      bottom={0}
      left={0}
      borderWidth={1}
      borderColor="green010"
      borderRadius={12}
      pointerEvents="none"
    >
      <Box
        position="absolute"
        top={-1}
        right={-1}
        alignItems="center"
        justifyContent="center"
        width={30}
        height={30}
        borderBottomLeftRadius={12}
        borderTopRightRadius={12}
        backgroundColor="green010"
      >
        <Icon name="Check" width={14} fill="surface" />
      </Box>
    </Box>
  );
}
