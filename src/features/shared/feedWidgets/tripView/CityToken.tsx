/*
 * The box has a fixed size, so tokens are equally wide.
 */
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';

/** A city by its first three letters. */
export function CityToken({ text }: { text: string }) {
  // "Bali" shows as "BAL"; a name of two letters is shown whole.
  return (
    <Box
      alignItems="center"
      justifyContent="center"
      width={44}
      height={32}
      borderRadius={4}
      backgroundColor="brand"
    >
      <Text variant="semiBold" fontSize={17} lineHeight={20} color="textInverse">
        {text.slice(0, 3).toUpperCase()}
      </Text>
    </Box>
  );
}
