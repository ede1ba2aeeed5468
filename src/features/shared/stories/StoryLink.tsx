/*
 * Lays two upward arrows and a button over the bottom of a story. Only the press is handled here;
 * the swipe is recognised by the area around it, which calls the same function.
 */
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_white } from '#/ui/tokens/colors';
import { CONSTANT_dropDownArrowDarkIcon } from '#/ui/tokens/glyphNames';

/** Where a story leads, for those who swipe up or press it. */
export function StoryLink({ text = 'See trip', onPress }: { text?: string; onPress: () => void }) {
  // `box-none` lets touches beside the button fall through to the tap areas beneath. The opacities
  // double as keys, so they must differ.
  return (
    <Column position="absolute" right={32} bottom={24} left={32} alignItems="center" pointerEvents="box-none">
      {[0.5, 1].map((opacity) => (
        <FontIcon
          key={opacity}
          name={CONSTANT_dropDownArrowDarkIcon}
          size={20}
          color={CONSTANT_white}
          style={{ opacity, marginBottom: -8, transform: [{ scaleY: -1 }] }}
        />
      ))}
      <Touchable
        marginTop={16}
        paddingVertical={10}
        paddingHorizontal={24}
        borderRadius={100}
        backgroundColor="surface"
        onPress={onPress}
      >
        <Text variant="semiBold" fontSize={14} color="textPrimary">
          {text}
        </Text>
      </Touchable>
    </Column>
  );
}
