/*
 * Draws each option as a ring beside its text, puts a dot in the ring of the selected one and
 * closes with a fixed line. The caller alone decides the choice, through `selectedIndex`.
 */
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import {
  CONSTANT_firstColor,
  CONSTANT_seventhColor,
  CONSTANT_shade1,
  CONSTANT_shade2,
} from '#/ui/tokens/colors';

interface RadioButtonListProps {
  /**
   * The texts are the row keys too, so they have to differ from one another.
   */
  options: string[];
  /**
   * Counts from 0, so 1 marks the second option. When it is left out or lies outside the list, no
   * ring gets a dot.
   */
  selectedIndex?: number;
}

/** Shows a choice as radio buttons. Nothing in it can be pressed. */
export function RadioButtonList({ options, selectedIndex }: RadioButtonListProps) {
  return (
    <>
      {options.map((option, index) => (
        <Row key={option} gap={10} marginBottom={20}>
          <Box
            alignItems="center"
            justifyContent="center"
            width={20}
            height={20}
            borderRadius={10}
            borderWidth={1.8}
            borderColor={CONSTANT_shade2}
          >
            {index === selectedIndex && (
              <Box width={12} height={12} borderRadius={6} backgroundColor={CONSTANT_firstColor} />
            )}
          </Box>
          <Text fontSize={18} color={CONSTANT_shade1}>
            {option}
          </Text>
        </Row>
      ))}
      <Text variant="semiBold" fontSize={18} color={CONSTANT_seventhColor}>
        + See more
      </Text>
    </>
  );
}
