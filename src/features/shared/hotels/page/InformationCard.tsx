/*
 * Lists notes about a hotel as bullet points, keyed by position so that equal texts can both
 * appear.
 */
import { SectionContainer } from '#/features/shared/hotels/SectionContainer';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

export function InformationCard({ list }: { list?: readonly string[] }) {
  // Leaving here for an empty list keeps the section's title from standing alone.
  if (!list?.length) return null;
  return (
    <SectionContainer title="For your information">
      {list.map((text, index) => (
        <Row key={index} gap={10}>
          <Box width={4} height={4} marginTop={8} borderRadius={2} backgroundColor="textMuted" />
          <Text lineHeight={20} color="textSecondary">
            {text}
          </Text>
        </Row>
      ))}
    </SectionContainer>
  );
}
