/*
 * A touchable icon that goes back one screen unless told otherwise. The caller's props are spread
 * last, so they can replace the label and the padding, and an onPress replaces going back.
 */
import { useNavigation } from '@react-navigation/native';

import { Picture } from '#/platform/media/Picture';
import { Touchable, type TouchableProps } from '#/ui/common/buttons/Touchable';
import { CONSTANT_ZuppoBotClose } from '#/ui/tokens/images';

export function BotCloseButton(props: TouchableProps) {
  const navigation = useNavigation();
  return (
    <Touchable aria-label="Close" padding={14} onPress={() => navigation.goBack()} {...props}>
      <Picture
        source={CONSTANT_ZuppoBotClose}
        contentFit="contain"
        accessibilityLabel=""
        style={{ width: 20, height: 20 }}
      />
    </Touchable>
  );
}
