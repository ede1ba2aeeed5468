import { Icon } from '#/ui/primitives/Icon';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

/** Says that the costing has failed, and offers to change the dates. The button below it tries again. */
export function CostingFailedStrip({ onPress }: { onPress: () => void }) {
  return (
    <Row alignItems="center" gap={8} paddingHorizontal={16} paddingVertical={10} backgroundColor="red001">
      <Icon name="Fyi" fill="red008" />
      <Text role="alert" variant="small" flex={1} color="red008">
        We couldn’t get a price for this trip.
      </Text>
      <Pressable onPress={() => onPress()}>
        <Text variant="smallStrong" textDecorationLine="underline" color="red008">
          Change dates
        </Text>
      </Pressable>
    </Row>
  );
}
