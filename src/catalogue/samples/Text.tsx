/*
 * Shows the text primitive in its variants, in sizes from 11 to 30, and with texts nested in a
 * text.
 */
import type { Samples } from '#/catalogue/stories';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

/**
 * In the nested sample the explicit space before the line break is needed: JSX drops white space
 * around a line break, and "and" would run into "no refund".
 */
export const textSamples: Samples = {
  Variants: () => (
    <Column gap={8} padding={16}>
      <Text>Eight days of lagoons and volcanoes</Text>
      <Text variant="semiBold">Eight days of lagoons and volcanoes</Text>
    </Column>
  ),
  Sizes: () => (
    <Column gap={8} padding={16}>
      <Text fontSize={11}>Eleven</Text>
      <Text fontSize={30} fontWeight="600" color="primary004">
        Thirty points, over two lines on a narrow phone
      </Text>
    </Column>
  ),
  'Text in text': () => (
    <Text fontSize={17} color="textSecondary" margin={16}>
      From <Text fontWeight="600">Bengaluru</Text> with <Text variant="semiBold">two stops</Text> and{' '}
      <Text color="danger">no refund</Text>
    </Text>
  ),
};
