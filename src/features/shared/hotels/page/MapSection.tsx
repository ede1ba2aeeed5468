import { Divider } from '#/features/shared/hotels/Divider';
import { SectionContainer } from '#/features/shared/hotels/SectionContainer';
import { Picture } from '#/platform/media/Picture';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_mapIcon } from '#/ui/tokens/images';

interface MapSectionProps {
  /** In kilometres. */
  distanceFromCityCenter?: number;
  onPress: () => void;
}

export function MapSection({ distanceFromCityCenter: distance, onPress }: MapSectionProps) {
  return (
    <SectionContainer gap={16} marginTop={-4} paddingTop={0}>
      <Divider />
      <Touchable flexDirection="row" alignItems="center" gap={12} onPress={onPress}>
        <Picture accessibilityLabel="" source={CONSTANT_mapIcon()} style={{ width: 48, height: 48 }} />
        <Text color="textSecondary">
          <Text variant="semiBold">See on Map.</Text>
          {typeof distance === 'number' && ` ${Math.round(distance)} km from city center`}
        </Text>
        <Icon name="ChevronRight" width={10} />
      </Touchable>
    </SectionContainer>
  );
}
