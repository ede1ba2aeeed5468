/*
 * Lets a photo be framed in a modal, by gestures or by buttons, and has the chosen rectangle cut
 * out by the platform. Both ways change the same crop state through functions of its former value,
 * and the geometry functions keep it within the photo.
 */
import { useState } from 'react';

import { HeaderButton } from '#/features/journal/HeaderButton';
import { useSubmit } from '#/foundation/api/useSubmit';
import { cropPhoto } from '#/platform/photos/cropPhoto';
import type { CroppedPhoto, LibraryPhoto } from '#/platform/photos/Photo';
import { SimpleHeader } from '#/ui/common/headers/SimpleHeader';
import { FullScreenModal } from '#/ui/common/modals/FullScreenModal';
import { Button } from '#/ui/primitives/Button';
import { Row } from '#/ui/primitives/Row';
import { Screen } from '#/ui/screen/Screen';

import { CropFrame } from './CropFrame';
import { CROP_SIZE, inWholePixels, widestCrop, zoomCrop } from './cropGeometry';

interface PhotoCropperProps {
  photo: LibraryPhoto;
  onCropped: (cropped: CroppedPhoto) => void;
  /**
   * Called when the modal is dismissed and also after each attempt to crop, even a failed one.
   */
  onClose: () => void;
}

const ZOOM_STEP = 1.25;

export function PhotoCropper({ photo, onCropped, onClose }: PhotoCropperProps) {
  // Computed on the first render only, so another photo needs a newly mounted cropper.
  const [crop, setCrop] = useState(() => widestCrop(photo));
  // A factor above 1 narrows the crop: 1.25 turns a width of 540 into 432.
  const zoom = (factor: number) => setCrop((former) => zoomCrop(photo, former, factor));

  // Rounding waits until here, so that repeated moves and zooms don't add up its errors. After a
  // failure onCropped isn't called, and the photo keeps its former framing.
  const [finish, isCropping] = useSubmit(() =>
    cropPhoto(photo.uri, inWholePixels(crop), CROP_SIZE).then(onCropped).finally(onClose),
  );

  return (
    <FullScreenModal visible aria-label="Edit Photo" onClose={onClose}>
      <Screen
        backgroundColor="neutral008"
        header={
          <SimpleHeader
            title="Edit Photo"
            navigation={{ goBack: onClose }}
            RightButton={<HeaderButton text="Crop" isBusy={isCropping} onPress={() => void finish()} />}
          />
        }
        footer={
          <Row justifyContent="center" gap={16} padding={12}>
            <Button variant="outline" text="Zoom out" onPress={() => zoom(1 / ZOOM_STEP)} />
            <Button variant="outline" text="Zoom in" onPress={() => zoom(ZOOM_STEP)} />
          </Row>
        }
      >
        <CropFrame photo={photo} crop={crop} onChange={setCrop} />
      </Screen>
    </FullScreenModal>
  );
}
