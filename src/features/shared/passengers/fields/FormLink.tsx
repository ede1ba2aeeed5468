import { Icon } from '#/ui/primitives/Icon';
import { Pressable } from '#/ui/primitives/Pressable';
import { Text } from '#/ui/primitives/Text';

interface FormLinkProps {
  text: string;
  hasChevron?: boolean;
  isUnderlined?: boolean;
  onPress: () => void;
}

export function FormLink({ text, hasChevron, isUnderlined, onPress }: FormLinkProps) {
  return (
    <Pressable flexDirection="row" alignItems="center" gap={2} onPress={onPress}>
      <Text variant="smallStrong" color="primary003" textDecorationLine={isUnderlined ? 'underline' : 'none'}>
        {text}
      </Text>
      {hasChevron && <Icon name="ChevronRight" width={10} fill="primary003" />}
    </Pressable>
  );
}
