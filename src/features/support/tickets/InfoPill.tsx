import { Box } from '#/ui/primitives/Box';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';

export interface InfoPillProps {
  info: string;
  infoColor?: Color;
  infoBackgroundColor?: Color;
}

export function InfoPill({ info, infoColor = 'neutral008', infoBackgroundColor = 'outline' }: InfoPillProps) {
  return (
    <Box
      justifyContent="center"
      height={24}
      paddingHorizontal={12}
      borderRadius={12}
      backgroundColor={infoBackgroundColor}
    >
      <Text variant="captionStrong" color={infoColor}>
        {info}
      </Text>
    </Box>
  );
}
