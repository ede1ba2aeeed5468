/*
 * Shows every icon name the app knows in a grid, then a few icons in other sizes and colours, and
 * icons paired with labels.
 */
import type { Samples } from '#/catalogue/stories';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { IconLabel } from '#/ui/primitives/IconLabel';
import { amenityIcons, fontIcons, kitIcons, type IconName } from '#/ui/primitives/iconNames';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

/**
 * kitIcons is spread as a list, the other two are keyed by name. Sorting works on the new array,
 * so the sources keep their order; capitals sort before small letters. Object.keys returns plain
 * strings, hence the cast.
 */
const names = [...kitIcons, ...Object.keys(fontIcons), ...Object.keys(amenityIcons)].sort() as IconName[];

/**
 * A width of 25% puts four icons in a row. The name is the key, so it should occur in just one of
 * the three sources.
 */
export const iconSamples: Samples = {
  'All names': () => (
    <Row flexWrap="wrap" rowGap={16} padding={8}>
      {names.map((name) => (
        <Column key={name} alignItems="center" gap={6} width="25%">
          <Icon name={name} width={24} />
          <Text numberOfLines={1} fontSize={11} color="textMuted">
            {name}
          </Text>
        </Column>
      ))}
    </Row>
  ),
  'Sizes and colours': () => (
    <Row alignItems="center" gap={12} padding={16}>
      <Icon name="Star" />
      <Icon name="Star" width={24} fill="yellow002" />
      <Icon name="ArrowTop" width={14} height={18} fill="primary004" />
      <Icon name="Star" width={48} fill="red002" />
    </Row>
  ),
  'With a label': () => (
    <Row gap={16} padding={16}>
      <IconLabel icon="Clock" label="2 h 40 m" />
      <IconLabel
        icon="Luggage"
        label="15 kg"
        iconProps={{ width: 24, fill: 'primary003' }}
        labelProps={{ fontSize: 17, fontWeight: '600' }}
      />
    </Row>
  ),
};
