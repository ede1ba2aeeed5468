/*
 * Draws a picked city as a rounded chip that is one single button: the cross is just a picture, so
 * the label has to say that a press removes the city.
 */
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';

export function PdgSelectedCityChip({ name, onPress }: { name: string; onPress: () => void }) {
  return (
    <Touchable
      aria-label={`Remove ${name}`}
      flexDirection="row"
      alignItems="center"
      gap={6}
      height={32}
      paddingHorizontal={12}
      borderRadius={16}
      backgroundColor="grey013"
      onPress={onPress}
    >
      <Text variant="smallStrong" color="neutral018">
        {name}
      </Text>
      <Icon name="Close" width={16} fill="neutral019" />
    </Touchable>
  );
}
