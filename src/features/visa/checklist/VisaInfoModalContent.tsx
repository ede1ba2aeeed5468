/*
 * Lays out a panel with a title, scrolling HTML and a close button. The panel may shrink when
 * space is short, and then the text scrolls while the title and the button stay in view. Closing
 * is left to the caller.
 */
import { ScrollView } from 'react-native';

import { VisaHtml } from '#/features/visa/widgets/VisaHtml';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1 } from '#/ui/tokens/colors';

interface VisaInfoModalContentProps {
  title: string;
  /** HTML. */
  content: string;
  onClose: () => void;
}

export function VisaInfoModalContent({ title, content, onClose }: VisaInfoModalContentProps) {
  // Added to the padding of 24, so an inset of 34 gives 58 and keeps the button above the system's
  // own area.
  const { bottom } = useEdgeInsets();
  return (
    <Column
      flexShrink={1}
      gap={16}
      padding={24}
      paddingBottom={bottom + 24}
      borderTopLeftRadius={16}
      borderTopRightRadius={16}
      backgroundColor="surface"
    >
      <Text role="heading" variant="title" color={CONSTANT_black1}>
        {title}
      </Text>
      <ScrollView>
        <VisaHtml html={content} />
      </ScrollView>
      <Button text="Close" width="100%" height={48} onPress={onClose} />
    </Column>
  );
}
