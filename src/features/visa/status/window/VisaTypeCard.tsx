/*
 * Names the type of the visa with a short introduction, and leaves the long version to `onPress`.
 */
import { visaCard } from '#/features/visa/widgets/visaCard';
import { VisaHtml } from '#/features/visa/widgets/VisaHtml';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1 } from '#/ui/tokens/colors';

interface VisaTypeCardProps {
  label: string;
  visaType?: string;
  /** HTML. */
  shortText?: string;
  onPress: () => void;
}

/**
 * Only the button takes the press, not the whole card. The label and the type are plain text,
 * while `shortText` goes through `VisaHtml` because it carries markup.
 */
export function VisaTypeCard({ label, visaType, shortText, onPress }: VisaTypeCardProps) {
  return (
    <Column {...visaCard} gap={4} padding={16}>
      <Text variant="caption" color="textMuted">
        {label}
      </Text>
      <Text variant="heading" color={CONSTANT_black1}>
        {visaType}
      </Text>
      <VisaHtml html={shortText} />
      <Button variant="outline" text="Read More" alignSelf="flex-start" marginTop={8} onPress={onPress} />
    </Column>
  );
}
