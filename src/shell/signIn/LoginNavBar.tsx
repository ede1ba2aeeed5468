/*
 * Draws the bar above the login pages, with either a skip button or a back arrow, and handles the
 * back button while an inner page is open.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { use, useCallback } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { onBackButton } from '#/platform/display/backButton';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { HeaderBack } from '#/ui/common/headers/HeaderBack';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { LoginContext } from './LoginContext';

interface LoginNavBarProps {
  containerStyle?: StyleProp<ViewStyle>;
  isSkipVisible?: boolean;
  skipAction?: () => void;
}

/** Leads back, or past the sign-in. */
export function LoginNavBar({ containerStyle, isSkipVisible = false, skipAction }: LoginNavBarProps) {
  const navigation = useNavigation();
  const { page, stepBack } = use(LoginContext);
  const isInnerPage = page !== '';

  // The callback must keep its identity between renders, or the effect would run again each time.
  // What `onBackButton` returns serves as the cleanup on blur.
  useFocusEffect(
    useCallback(() => {
      if (!isInnerPage) return;
      return onBackButton(() => {
        stepBack();
        return true;
      });
    }, [isInnerPage, stepBack]),
  );

  // On an inner page without `defaultBackScreen`, `goBack` is caught by the screen's
  // `usePreventRemove`, which calls `stepBack`. With no history there is nothing to catch, so the
  // step is taken here.
  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
    else if (isInnerPage) stepBack();
  };

  return (
    <Row alignItems="center" height={56} paddingHorizontal={24} style={containerStyle}>
      {isSkipVisible ? (
        <Touchable flexDirection="row" alignItems="center" marginLeft="auto" onPress={skipAction}>
          <Text fontSize={15} color="textSecondary">
            {'Skip '}
          </Text>
          <Icon name="ArrowRight" width={14} fill="neutral006" />
        </Touchable>
      ) : (
        <HeaderBack width={26} onPress={goBack} />
      )}
    </Row>
  );
}
