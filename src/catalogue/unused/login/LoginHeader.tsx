/*
 * Places the logo at the start of a row and, when asked to, a link for skipping at the other end.
 * The parent decides whether the link shows and what it does.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Picture } from '#/platform/media/Picture';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_qlmLogoWhite } from '#/ui/tokens/images';

interface LoginHeaderProps {
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Passing `skipAction` alone doesn't show the link; this must be true as well.
   */
  isSkipVisible?: boolean;
  skipAction?: () => void;
}

export function LoginHeader({ containerStyle, isSkipVisible = false, skipAction }: LoginHeaderProps) {
  // With `space-between` a lone logo stays at the start, so it doesn't move when the link comes or
  // goes.
  return (
    <Row alignItems="center" justifyContent="space-between" style={containerStyle}>
      <Picture
        source={CONSTANT_qlmLogoWhite}
        contentFit="contain"
        accessibilityLabel="Quilmora"
        style={{ width: 195, height: 60 }}
      />
      {isSkipVisible && (
        <Touchable onPress={skipAction}>
          <Text fontSize={15} color="textInverse" textDecorationLine="underline">
            SKIP
          </Text>
        </Touchable>
      )}
    </Row>
  );
}
