import { TextLink } from '#/ui/common/buttons/TextLink';
import { Text } from '#/ui/primitives/Text';

export function SkipDepartureCity({ onSkip }: { onSkip: () => void }) {
  return (
    <Text
      variant="small"
      lineHeight={20}
      padding={12}
      textAlign="center"
      color="textSecondary"
      backgroundColor="surfaceMuted"
    >
      {'Looking for a itinerary without flights or departing\nfrom outside India, '}
      <TextLink variant="smallStrong" lineHeight={20} onPress={onSkip}>
        Skip this step
      </TextLink>
    </Text>
  );
}
