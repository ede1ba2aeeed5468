/*
 * Lists what a package includes and what it doesn't, each text behind a check or a cross, wrapping
 * over as many lines as it needs.
 */
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2, theme } from '#/ui/tokens/colors';
import { CONSTANT_checkIcon, CONSTANT_closeIcon } from '#/ui/tokens/glyphNames';

export interface Inclusion {
  text: string;
  /** Whether the package includes it. The traveller sees to it otherwise. */
  type: boolean;
}

/**
 * Read once when the module loads, not at each render.
 */
const { primary002, red002 } = theme.colors;

/**
 * The default covers a missing list, not null. Entries are keyed by position, since they have no
 * id and texts may repeat.
 */
export function InclusionList({ inclusionList = [] }: { inclusionList?: readonly Inclusion[] }) {
  return (
    <Row flexWrap="wrap" columnGap={8} rowGap={4} marginBottom={8}>
      {inclusionList.map(({ text, type }, index) => (
        <Row key={index} alignItems="center" gap={6}>
          <FontIcon
            name={type ? CONSTANT_checkIcon : CONSTANT_closeIcon}
            size={14}
            color={type ? primary002 : red002}
          />
          <Text fontSize={14} color={CONSTANT_black2}>
            {text}
          </Text>
        </Row>
      ))}
    </Row>
  );
}
