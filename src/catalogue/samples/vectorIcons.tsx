/*
 * Draws the whole vector icon module twice, once in the icons' own colours with names and once
 * with a purple fill.
 */
import type { Samples } from '#/catalogue/stories';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import * as vectorIcons from '#/ui/tokens/vectorIcons';

/**
 * Takes every runtime export, so a new icon appears in both samples by itself, and an export that
 * is no component would break them.
 */
const icons = Object.entries(vectorIcons);

export const vectorIconSamples: Samples = {
  'Own colours': () => (
    <Row flexWrap="wrap" rowGap={16} padding={8}>
      {icons.map(([name, Icon]) => (
        <Column key={name} alignItems="center" gap={6} width="33.33%">
          <Icon width={32} height={32} />
          <Text fontSize={11}>{name}</Text>
        </Column>
      ))}
    </Row>
  ),
  'Filled purple': () => (
    <Row flexWrap="wrap" gap={16} padding={16}>
      {icons.map(([name, Icon]) => (
        <Icon key={name} width={32} height={32} fill="#5A3ACF" />
      ))}
    </Row>
  ),
};
