/*
 * Draws the part of a stage card that is visible whether it is open or folded: a dot with the
 * title, and below it the body with an arrow.
 */
import { InfoDot } from '#/features/visa/widgets/InfoDot';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_black2, CONSTANT_shade2, CONSTANT_shade3 } from '#/ui/tokens/colors';
import { CONSTANT_arrowDown } from '#/ui/tokens/glyphNames';

interface VisaInfoCardTitleProps {
  title?: string;
  body?: string;
  color: Color;
  isDisabled: boolean;
  isExpanded: boolean;
}

export function VisaInfoCardTitle({ title, body, color, isDisabled, isExpanded }: VisaInfoCardTitleProps) {
  // Greys out the dot, title and body of a stage that has not started, whatever color the stage
  // brings.
  const unlessDisabled = (ownColor: Color) => (isDisabled ? CONSTANT_shade3 : ownColor);
  // The arrow hints that the card can be opened, so it fades out when the card is open or locked.
  // It goes by opacity and keeps its room, otherwise the body text would wrap anew on each toggle.
  // A stage without a body has no arrow.
  return (
    <Column gap={4} padding={16}>
      <Row alignItems="center" gap={10}>
        <InfoDot color={unlessDisabled(color)} />
        <Text variant="heading" flex={1} color={unlessDisabled(CONSTANT_black1)}>
          {title}
        </Text>
      </Row>
      {body ? (
        <Row alignItems="center" gap={8} marginLeft={18}>
          <Text flex={1} color={unlessDisabled(CONSTANT_black2)}>
            {body}
          </Text>
          <FontIcon
            name={CONSTANT_arrowDown}
            size={14}
            color={CONSTANT_shade2}
            style={{ opacity: isDisabled || isExpanded ? 0 : 1 }}
          />
        </Row>
      ) : null}
    </Column>
  );
}
