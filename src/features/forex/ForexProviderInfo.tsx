import { CONSTANT_forexText } from '#/foundation/constants/uiTexts';
import { Picture } from '#/platform/media/Picture';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1 } from '#/ui/tokens/colors';
import { CONSTANT_forexPartnerLogo } from '#/ui/tokens/images';

export function ForexProviderInfo() {
  return (
    <Row alignItems="center" gap={12}>
      <Picture
        source={CONSTANT_forexPartnerLogo}
        accessibilityLabel=""
        style={{ width: 46, height: 46, borderRadius: 23 }}
      />
      <Column flex={1}>
        <Text variant="title" color={CONSTANT_black1}>
          {CONSTANT_forexText.providerTitle}
        </Text>
        <Text variant="small" color="textMuted">
          {CONSTANT_forexText.providerInfo}
        </Text>
      </Column>
    </Row>
  );
}
