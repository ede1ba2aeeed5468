/*
 * Draws a heading with a bulleted list of plain texts below it.
 */
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

/**
 * The text itself is the React key of its row, so a list must not hold the same text twice. An
 * empty list leaves the heading alone.
 */
export function ListSection({ title, list }: { title: string; list: readonly string[] }) {
  return (
    <Column gap={12}>
      <Text role="heading" variant="heading" color="textInverse">
        {title}
      </Text>
      {list.map((text) => (
        <Row key={text} alignItems="flex-start" gap={10}>
          <Box width={6} height={6} marginTop={7} borderRadius={3} backgroundColor="primary012" />
          <Text flex={1} lineHeight={20} color="primary012">
            {text}
          </Text>
        </Row>
      ))}
    </Column>
  );
}
