/*
 * Draws a topic as a row to press. The icon isn't part of the topic: its category is looked up in
 * the support store by the title, and as an observer the row follows a change there.
 */
import { observer } from 'mobx-react-lite';

import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_arrowRight } from '#/ui/tokens/glyphNames';

import { CategoryIcon } from './CategoryIcon';

export interface HelpTopic {
  /** The display name of a category of the FAQs. */
  title: string;
  action: () => void;
}

export const HelpSectionTile = observer(function HelpSectionTile({
  title,
  action,
  disableIcons = false,
}: HelpTopic & { disableIcons?: boolean }) {
  // With `disableIcons` the store isn't read and the title moves to the left edge. Otherwise
  // `CategoryIcon` keeps a width of 20 even without a glyph, so the titles stay in line.
  return (
    <Touchable
      flexDirection="row"
      alignItems="center"
      gap={16}
      height={56}
      paddingHorizontal={16}
      backgroundColor="surface"
      onPress={action}
    >
      {!disableIcons && (
        <CategoryIcon categoryId={rootStore.supportStore.getFaqDetailsByName(title).categoryId} />
      )}
      <Text variant="body" flex={1} numberOfLines={2} color="textPrimary">
        {title}
      </Text>
      <FontIcon name={CONSTANT_arrowRight} size={10} color={theme.colors.textMuted} />
    </Touchable>
  );
});
