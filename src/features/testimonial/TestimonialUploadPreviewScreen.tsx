/*
 * Plays the chosen video and uploads it once the traveller agrees. `isPaused` drives both the
 * player and the button over it, while `isUploading` decides whether the progress modal is
 * mounted, and with it whether an upload runs. A finished upload replaces this screen with the
 * success screen; a cancelled one returns to the preview, from which it can be started again.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { SCREEN_TESTIMONIAL_UPLOAD_SUCCESS } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { VideoPlayer } from '#/platform/media/VideoPlayer';
import { GradientButton } from '#/ui/common/buttons/GradientButton';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Header } from '#/ui/common/headers/Header';
import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Row } from '#/ui/primitives/Row';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_whiteAlpha, theme } from '#/ui/tokens/colors';

import { VideoUploadProgressModal } from './VideoUploadProgressModal';

/**
 * Both symbols are drawn for the 24 by 24 view box of the button below.
 */
const PLAY_SYMBOL = 'M8 4v16l13-8z';
const PAUSE_SYMBOL = 'M6 4h4v16H6zM14 4h4v16h-4z';

export function TestimonialUploadPreviewScreen({
  navigation,
  route,
}: ScreenProps<'TestimonialUploadPreview'>) {
  const { file } = route.params;
  // The video waits for the first press on the button instead of playing at once.
  const [isPaused, setIsPaused] = useState(true);
  const [isUploading, setIsUploading] = useState(false);
  // Also called when the video ends or fails, so that the button offers Play again and doesn't
  // stay on Pause.
  const pause = () => setIsPaused(true);

  function upload() {
    pause();
    // Mounting the modal is what starts the request; there is no separate call for it.
    setIsUploading(true);
  }

  function showSuccess() {
    // Unmounting the modal stops its finishing timer, which would otherwise call this again on its
    // next tick.
    setIsUploading(false);
    // `replace` takes the preview off the stack, so going back from the success screen can't lead
    // to a second upload of the same file.
    navigation.replace(SCREEN_TESTIMONIAL_UPLOAD_SUCCESS);
  }

  const buttons = (
    <Row gap={12} padding={16}>
      <Button variant="outline" text="Cancel" flex={1} height={48} onPress={() => navigation.goBack()} />
      <GradientButton text="Upload" flex={1} onPress={upload} />
    </Row>
  );

  return (
    <Screen header={<Header title="Preview" />} footer={buttons}>
      <Box flex={1} alignItems="center" justifyContent="center" backgroundColor="neutral008">
        <VideoPlayer
          source={file.uri}
          isPaused={isPaused}
          style={styles.video}
          onEnd={pause}
          onError={pause}
        />
        <Touchable
          aria-label={isPaused ? 'Play' : 'Pause'}
          alignItems="center"
          justifyContent="center"
          width={50}
          height={50}
          borderRadius={25}
          backgroundColor={CONSTANT_whiteAlpha(0.6)}
          onPress={() => setIsPaused(!isPaused)}
        >
          <Svg width={24} height={24} viewBox="0 0 24 24">
            <Path d={isPaused ? PLAY_SYMBOL : PAUSE_SYMBOL} fill={theme.colors.textPrimary} />
          </Svg>
        </Touchable>
      </Box>
      {isUploading && (
        <VideoUploadProgressModal
          file={file}
          onUploaded={showSuccess}
          onCancel={() => setIsUploading(false)}
        />
      )}
    </Screen>
  );
}

/**
 * Taken out of the layout, the video fills the box while the button alone is centred over it.
 */
const styles = StyleSheet.create({ video: { position: 'absolute', width: '100%', height: '100%' } });
