/*
 * Draws a line one unit high in the divider colour.
 */
import { Box } from '#/ui/primitives/Box';

export const Divider = () => <Box height={1} backgroundColor="divider" />;
