/*
 * Draws a placeholder with three overlapping icon circles, a short text and a button. It keeps no
 * state and leaves what the button does to its parent.
 */
import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

/**
 * The array order is the order from left to right, with the largest circle in the middle. `icon`
 * doubles as the React key, so each may occur only once.
 */
const CIRCLES = [
  { icon: 'Plane', size: 56, tint: 'accent005', fill: 'accent003' },
  { icon: 'Activity', size: 72, tint: 'green014', fill: 'primary004' },
  { icon: 'Hotel', size: 56, tint: 'yellow008', fill: 'yellow013' },
] as const;

/** Shown in place of the sections until the itinerary is costed. */
export function InclusionEmptyState({ onPress }: { onPress: () => void }) {
  // The margin of -5 on both sides makes neighbouring circles overlap by 10, and the border in the
  // screen colour keeps them apart visually. An icon takes 0.4 of its circle, so 56 gives 22.4 and
  // 72 gives 28.8.
  return (
    <Column alignItems="center" gap={8} paddingHorizontal={32} paddingTop={48}>
      <Row alignItems="flex-end" marginBottom={12}>
        {CIRCLES.map(({ icon, size, tint, fill }) => (
          <Box
            key={icon}
            alignItems="center"
            justifyContent="center"
            width={size}
            height={size}
            marginHorizontal={-5}
            borderWidth={3}
            borderRadius={size}
            borderColor="screenBgColor"
            backgroundColor={tint}
          >
            <Icon name={icon} width={size * 0.4} fill={fill} />
          </Box>
        ))}
      </Row>
      <Text role="heading" variant="title" textAlign="center" color="textPrimary">
        See what’s included in this trip
      </Text>
      <Text variant="body" textAlign="center" color="textSecondary">
        Get detailed information of flights, hotels, activities, visa and more.
      </Text>
      <Button variant="outline" text="View inclusion details" marginTop={12} onPress={() => onPress()} />
    </Column>
  );
}
