import { StyleSheet } from 'react-native';

import { Picture } from '#/platform/media/Picture';
import { ScreenStatusBar } from '#/ui/common/layout/ScreenStatusBar';
import { getDeviceBasedHeight } from '#/ui/common/utils/getDeviceBasedHeight';
import { Screen, type ScreenFrameProps } from '#/ui/screen/Screen';
import { CONSTANT_itineraryGameEndScreenBottomImage } from '#/ui/tokens/images';

interface NightScreenProps extends ScreenFrameProps {
  /** The height, on a phone 360 wide, of the landscape at the page's bottom. Without it there is none. */
  outbackHeight?: number;
}

/** The tournament's dark blue page. */
export function NightScreen({ outbackHeight, children, ...frame }: NightScreenProps) {
  return (
    <Screen backgroundColor="blue007" {...frame}>
      <ScreenStatusBar style="light" />
      {outbackHeight ? (
        <Picture
          accessibilityLabel=""
          source={CONSTANT_itineraryGameEndScreenBottomImage}
          style={[styles.outback, { height: getDeviceBasedHeight(outbackHeight) }]}
        />
      ) : null}
      {children}
    </Screen>
  );
}

const styles = StyleSheet.create({ outback: { position: 'absolute', bottom: 0, width: '100%' } });
