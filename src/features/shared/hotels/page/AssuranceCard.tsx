/*
 * Draws a fixed notice about hygiene in one of two colour schemes. It takes no data about the
 * hotel, so whoever renders it decides where the notice applies.
 */
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Pill } from '#/ui/primitives/Pill';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_insuranceIcon } from '#/ui/tokens/glyphNames';

/**
 * Each text is also its pill's key, so the texts must differ from one another.
 */
const MEASURES = ['Sanitized environment', 'Safe dining', 'Trained staff', 'Safe practices'];

/**
 * `card` is the background, `line` the rule under the heading, and `text` the colour of the
 * heading and the pills. The type of the `tone` prop is derived from these keys, so a tone added
 * here is accepted at once.
 */
const TONES = {
  violet: { card: 'accent005', line: 'accent002', text: 'accent004' },
  green: { card: 'primary001', line: 'primary006', text: 'primary010' },
} as const;

/** Says that the company has checked the hotel's hygiene. */
export function AssuranceCard({ tone = 'violet' }: { tone?: keyof typeof TONES }) {
  const { card, line, text } = TONES[tone];
  return (
    <Column gap={12} margin={16} padding={16} borderRadius={12} backgroundColor={card}>
      <Row alignItems="center" gap={8} paddingBottom={12} borderBottomWidth={1} borderColor={line}>
        <FontIcon name={CONSTANT_insuranceIcon} size={20} color={theme.colors.primary003} />
        <Text variant="subheading" color={text}>
          QLM Safety Assurance
        </Text>
      </Row>
      <Text lineHeight={20} color="textPrimary">
        This property follows safety and hygiene measures. It’s verified by us 😇
      </Text>
      <Row flexWrap="wrap" gap={8}>
        {MEASURES.map((measure) => (
          <Pill
            key={measure}
            text={measure}
            textProps={{ variant: 'small', color: text }}
            backgroundColor="surface"
          />
        ))}
      </Row>
    </Column>
  );
}
