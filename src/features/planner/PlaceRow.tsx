/*
 * Draws one pressable row of the destination search: a name followed by its pills, which wrap onto
 * further lines when the row is too narrow.
 */
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Each } from '#/ui/common/errors/Each';
import { Pill } from '#/ui/primitives/Pill';
import { Text } from '#/ui/primitives/Text';

import type { PdgRegion } from './PdgRegion';

interface PlaceRowProps extends Pick<PdgRegion, 'pills'> {
  name: string;
  onPress: () => void;
}

/**
 * The pills' text and background colours arrive with the region's data, so they are set through
 * `style` and not as names of theme colours, like the divider's.
 */
export function PlaceRow({ name, pills, onPress }: PlaceRowProps) {
  return (
    <Touchable
      flexDirection="row"
      flexWrap="wrap"
      alignItems="center"
      gap={8}
      paddingVertical={16}
      borderBottomWidth={1}
      borderBottomColor="divider"
      onPress={onPress}
    >
      <Text variant="bodyStrong" color="neutral020">
        {name}
      </Text>
      <Each of={pills}>
        {(pill) => (
          <Pill
            text={pill.name.toUpperCase()}
            paddingVertical={2}
            style={{ backgroundColor: pill.backgroundColor }}
            textProps={{ variant: 'captionStrong', fontSize: 10, style: { color: pill.textColor } }}
          />
        )}
      </Each>
    </Touchable>
  );
}
