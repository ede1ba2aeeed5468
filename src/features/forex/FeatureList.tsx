import { setRgbaAlpha } from '#/ui/common/utils/setRgbaAlpha';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2, CONSTANT_firstColor } from '#/ui/tokens/colors';
import { CONSTANT_checkMarkCircle } from '#/ui/tokens/glyphNames';

interface FeatureListProps {
  features: readonly string[];
  hideIcon?: boolean;
  highlight?: boolean;
}

export function FeatureList({ features, hideIcon = false, highlight = false }: FeatureListProps) {
  return (
    <Column gap={8} {...(highlight && tinted)}>
      {features.map((item, index) => (
        <FeatureLineItem key={index} item={item} hideIcon={hideIcon} />
      ))}
    </Column>
  );
}

function FeatureLineItem({ item, hideIcon }: { item: string; hideIcon: boolean }) {
  return (
    <Row alignItems="flex-start" gap={8}>
      {!hideIcon && (
        <FontIcon
          name={CONSTANT_checkMarkCircle}
          size={14}
          color={CONSTANT_firstColor}
          style={{ marginTop: 3 }}
        />
      )}
      <Text variant="body" flex={1} color={CONSTANT_black2}>
        {item}
      </Text>
    </Row>
  );
}

const tinted = { padding: 8, borderRadius: 5, backgroundColor: setRgbaAlpha(CONSTANT_firstColor, 0.2) };
