import type { PictureSource } from '#/ui/common/images/pictures';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_shade1 } from '#/ui/tokens/colors';
import { CONSTANT_savedItinerariesEmpty } from '#/ui/tokens/images';

export interface SavedItineraryEmptyStateProps {
  source?: PictureSource;
  textList?: readonly string[];
  /** Called by the button, which is shown only with it. */
  cta?: () => void;
  ctaText?: string;
}

const texts = [
  'All your vacation plans will be saved here.',
  'For now, let’s start planning your next vacation',
];

/** Says that nothing is saved yet, and offers to plan a trip. */
export function SavedItineraryEmptyState({
  source = CONSTANT_savedItinerariesEmpty,
  textList: [text, subtext] = texts,
  cta,
  ctaText = 'Start planning',
}: SavedItineraryEmptyStateProps) {
  return (
    <Column alignItems="center" paddingHorizontal={32}>
      <SmartImage
        source={source}
        resizeMode="contain"
        style={{ width: 220, height: 160, marginBottom: 24 }}
      />
      <Text variant="semiBold" fontSize={16} lineHeight={22} textAlign="center" color={CONSTANT_black1}>
        {text}
      </Text>
      {subtext ? (
        <Text marginTop={4} fontSize={14} lineHeight={20} textAlign="center" color={CONSTANT_shade1}>
          {subtext}
        </Text>
      ) : null}
      {cta && <Button text={ctaText} marginTop={24} onPress={cta} />}
    </Column>
  );
}
