/*
 * Shows how far an upload of documents has come, as a ring with the percentage over it, and turns
 * into an error with a way out once the upload has failed. `percentage` and `hasFailed` come from
 * the caller. The one state kept here is the opacity of the number, which `useBlink` moves and the
 * dialog draws.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { DEFAULT_LOADING_NUMBER } from '#/features/shared/capture/DEFAULT_LOADING_NUMBER';
import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { CircularPercentIndicator } from '#/ui/common/loaders/CircularPercentIndicator';
import { Box } from '#/ui/primitives/Box';
import { ModalDialog } from '#/ui/primitives/ModalDialog';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';

import { FormLink } from './FormLink';
import type { UploadProgress } from './useSavePassengers';

interface DocumentsUploadProgressModalProps extends UploadProgress {
  /** Only a failed upload can be dismissed. */
  onDismiss: () => void;
}

const { brand, danger, divider } = theme.colors;

export function DocumentsUploadProgressModal({
  percentage,
  hasFailed,
  onDismiss,
}: DocumentsUploadProgressModalProps) {
  // A failure ends the blink too, because the effect's cleanup then puts the number back to full
  // opacity.
  const opacity = useBlink(percentage === DEFAULT_LOADING_NUMBER && !hasFailed);
  return (
    <ModalDialog
      visible
      aria-label="Upload of the documents"
      alignItems="center"
      gap={12}
      padding={32}
      onClose={() => hasFailed && onDismiss()}
    >
      <Box alignItems="center" justifyContent="center" marginBottom={8}>
        <CircularPercentIndicator
          textHide
          percent={percentage}
          width={130}
          height={130}
          completedColor={hasFailed ? danger : brand}
          incompleteColor={divider}
        />
        <Animated.View style={[styles.percentage, { opacity }]}>
          <Text variant="title">{`${percentage}%`}</Text>
        </Animated.View>
      </Box>
      <Text role="status" variant="heading" color={hasFailed ? 'danger' : 'textPrimary'}>
        {hasFailed ? 'Uploading failed..' : 'Uploading documents'}
      </Text>
      {hasFailed ? (
        <FormLink text="Cancel" hasChevron isUnderlined onPress={onDismiss} />
      ) : (
        <Text textAlign="center" color="textMuted">
          Please wait for documents upload to continue
        </Text>
      )}
    </ModalDialog>
  );
}

/** An opacity that fades out and in again, once. */
function useBlink(isBlinking: boolean) {
  // The initialiser makes one `Animated.Value` for the life of the component, so a render doesn't
  // replace the value that an animation is moving.
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (!isBlinking) return;
    const fade = (toValue: number, delay = 0) =>
      Animated.timing(opacity, { toValue, delay, duration: 500, useNativeDriver: hasNativeAnimation });
    // The number stays for 1000 ms, fades out in 500 and comes back in 500, so the blink is over
    // after two seconds.
    const blink = Animated.sequence([fade(0, 1000), fade(1)]);
    blink.start();
    // A blink that is cut short could leave the number half faded, hence the reset to 1 after the
    // stop.
    return () => {
      blink.stop();
      opacity.setValue(1);
    };
  }, [opacity, isBlinking]);
  return opacity;
}

const styles = StyleSheet.create({ percentage: { position: 'absolute' } });
