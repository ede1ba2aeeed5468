/*
 * Draws the coming stages as a timeline, one row each with a dot, a name and a date, and a
 * disclaimer below. The line through the dots is pieced together from two halves per row, drawn by
 * `Line`.
 */
import { InfoDot } from '#/features/visa/widgets/InfoDot';
import { visaCard } from '#/features/visa/widgets/visaCard';
import { CONSTANT_visaScreenText } from '#/foundation/constants/uiTexts';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import {
  CONSTANT_black1,
  CONSTANT_black2,
  CONSTANT_fifteenthColor,
  CONSTANT_shade1,
  CONSTANT_shade4,
} from '#/ui/tokens/colors';
import { CONSTANT_infoIcon } from '#/ui/tokens/glyphNames';

interface VisaStagesCardProps {
  /**
   * In the order they are shown; nothing is sorted here.
   */
  stages: readonly { stageText?: string; dateText?: string }[];
}

/** The stages to come with their dates, as dots on a line. */
export function VisaStagesCard({ stages }: VisaStagesCardProps) {
  // The dot column stretches to the full height of its row, and the spacing sits inside the rows
  // as a margin on the text, so the halves of neighbouring rows touch. With three stages the first
  // row shows only its lower half, the second both and the third only its upper half; a single
  // stage shows none.
  return (
    <Box {...visaCard}>
      <Column padding={16} paddingBottom={8}>
        <Text role="heading" variant="heading" marginBottom={4} color={CONSTANT_black1}>
          Visa Application Stages
        </Text>
        {stages.map(({ stageText, dateText }, index) => (
          <Row key={index} alignItems="center" gap={12}>
            <Column alignSelf="stretch" alignItems="center">
              <Line isShown={index > 0} />
              <InfoDot color={CONSTANT_fifteenthColor} />
              <Line isShown={index < stages.length - 1} />
            </Column>
            <Text variant="body" flex={1} marginVertical={10} color={CONSTANT_black1}>
              {stageText}
            </Text>
            <Text variant="semiBold" maxWidth="50%" textAlign="right" color={CONSTANT_black2}>
              {dateText}
            </Text>
          </Row>
        ))}
      </Column>
      <Row
        alignItems="center"
        gap={8}
        paddingHorizontal={16}
        paddingVertical={10}
        backgroundColor="surfaceMuted"
      >
        <FontIcon name={CONSTANT_infoIcon} size={14} color={CONSTANT_shade1} />
        <Text variant="caption" flex={1} color="textMuted">
          {CONSTANT_visaScreenText.visaTimeDisclaimerText}
        </Text>
      </Row>
    </Box>
  );
}

function Line({ isShown }: { isShown: boolean }) {
  // A hidden half still takes its share of the height. Without it the dot of the first and the
  // last row would slip out of the middle, away from its text.
  return <Box flex={1} width={1} backgroundColor={isShown ? CONSTANT_shade4 : undefined} />;
}
