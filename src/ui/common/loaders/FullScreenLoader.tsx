import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { use } from 'react';
import { ActivityIndicator } from 'react-native';

import { Modal } from '#/platform/display/Modal';
import { Picture } from '#/platform/media/Picture';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_darkOverlayAlpha, CONSTANT_firstColor } from '#/ui/tokens/colors';
import { CONSTANT_loadingIcon } from '#/ui/tokens/images';

export interface FullScreenLoaderProps {
  isVisible: boolean;
  /** Shows the system's spinner instead of the app's own. */
  nativeLoader?: boolean;
  /** The size of the system's spinner. */
  size?: 'small' | 'large';
}

/**
 * Blocks the screen that it is on until its caller takes it away; the back button doesn't. What has been opened above
 * that screen stays free.
 */
export function FullScreenLoader(props: FullScreenLoaderProps) {
  const isOnScreen = use(NavigationContext) !== undefined;
  return isOnScreen ? <ScreenLoader {...props} /> : <Loader {...props} />;
}

function ScreenLoader({ isVisible, ...look }: FullScreenLoaderProps) {
  const isInFront = useIsFocused();
  return <Loader isVisible={isVisible && isInFront} {...look} />;
}

function Loader({ isVisible, nativeLoader = false, size = 'large' }: FullScreenLoaderProps) {
  return (
    <Modal transparent visible={isVisible} animationType="slide" onRequestClose={() => {}}>
      <Box
        role="progressbar"
        aria-label="Loading"
        flex={1}
        alignItems="center"
        justifyContent="center"
        backgroundColor={CONSTANT_darkOverlayAlpha(0.5)}
      >
        {nativeLoader ? (
          <ActivityIndicator size={size} color={CONSTANT_firstColor} />
        ) : (
          <Picture
            source={CONSTANT_loadingIcon}
            contentFit="contain"
            accessibilityLabel=""
            style={{ width: 40, height: 40 }}
          />
        )}
      </Box>
    </Modal>
  );
}
