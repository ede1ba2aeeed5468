/*
 * Centres a heading and a message over a row of at most two facts, the number of travellers and
 * the date. Each prop may be missing, and a missing fact leaves no icon behind.
 */
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_black2 } from '#/ui/tokens/colors';
import { CONSTANT_aeroplaneTakeOffIcon, CONSTANT_peopleIcon } from '#/ui/tokens/glyphNames';

interface VisaWelcomeMessageProps {
  name?: string;
  message?: string;
  numOfPax?: number;
  date?: string;
}

export function VisaWelcomeMessage({ name, message, numOfPax, date }: VisaWelcomeMessageProps) {
  // The facts are chosen with a ternary because `&&` would hand a count of 0 to the row as a bare
  // number, which React Native can't draw outside a text. A count of 3 gives "3 Pax", and 0 gives
  // no fact at all.
  return (
    <Column alignItems="center" gap={12} paddingHorizontal={32}>
      <Text role="heading" variant="semiBold" fontSize={28} textAlign="center" color={CONSTANT_black1}>
        {name}
      </Text>
      <Text variant="body" textAlign="center" color={CONSTANT_black2}>
        {message}
      </Text>
      <Row gap={24}>
        {numOfPax ? <Fact icon={CONSTANT_peopleIcon} text={`${numOfPax} Pax`} /> : null}
        {date ? <Fact icon={CONSTANT_aeroplaneTakeOffIcon} text={date} /> : null}
      </Row>
    </Column>
  );
}

/**
 * Takes finished text, so a unit such as "Pax" is the caller's to add.
 */
function Fact({ icon, text }: { icon: string; text: string }) {
  return (
    <Row alignItems="center" gap={6}>
      <FontIcon name={icon} size={16} color={CONSTANT_black2} />
      <Text variant="semiBold" color={CONSTANT_black2}>
        {text}
      </Text>
    </Row>
  );
}
