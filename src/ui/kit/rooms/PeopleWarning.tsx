/*
 * Shows a message in a coloured box with the alert role, so that screen readers can announce it
 * when it appears. The error props of the look are spread last and win over the built-in colours
 * and sizes.
 */
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';

import type { RoomsLook } from './RoomsLook';

export function PeopleWarning({ text, look }: { text: string; look: RoomsLook }) {
  return (
    <Box
      role="alert"
      alignItems="center"
      justifyContent="center"
      minHeight={40}
      margin={12}
      paddingHorizontal={8}
      borderRadius={6}
      backgroundColor="#FAC7CE"
      {...look.errorContainerProps}
    >
      <Text
        variant="semiBold"
        fontSize={13}
        lineHeight={17}
        textAlign="center"
        color="#78212E"
        {...look.errorTextProps}
      >
        {text}
      </Text>
    </Box>
  );
}
