import { StyleSheet } from 'react-native';

import { displayUriOf } from '#/platform/photos/photoLibrary';
import type { PickedJournalImage } from '#/stores/records/Journal';
import { SmartImage } from '#/ui/common/images/SmartImage';

/** A photo of the library as the traveller has framed it. It fills its parent. */
export function PickedImage({ picked }: { picked: PickedJournalImage }) {
  const { image, croppedImage, isContain } = picked;
  const fullPhoto = { uri: displayUriOf(image.node.image.uri) };
  return (
    <SmartImage
      source={croppedImage && !isContain ? { uri: croppedImage.path } : fullPhoto}
      // A crop's file doesn't outlive a restart.
      fallbackSource={fullPhoto}
      resizeMode={isContain ? 'contain' : 'cover'}
      style={StyleSheet.absoluteFill}
    />
  );
}
