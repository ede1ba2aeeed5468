import { useState } from 'react';

import { MiniImageSlider, type MiniImageSliderProps } from '#/ui/kit/MiniImageSlider';

import { FullScreenGallery } from './FullScreenGallery';

export interface GalleryProps extends Omit<MiniImageSliderProps, 'images' | 'showImageCount'> {
  images?: readonly string[];
  /** The heading of the full screen. */
  title?: string;
  /** Draws nothing in this place: the full screen opens and closes as `visible` says. */
  hideTriggerPoint?: boolean;
  visible?: boolean;
  /** The user closed the full screen. */
  setModalVisible?: (isVisible: boolean) => void;
}

/** Pictures to swipe through. They fill the screen when one of them is pressed. */
export function Gallery({
  images = [],
  title,
  hideTriggerPoint = false,
  visible = false,
  setModalVisible,
  children,
  ...sliderProps
}: GalleryProps) {
  /** The picture with which the full screen was opened */
  const [opened, setOpened] = useState<number>();

  const isWanted = hideTriggerPoint && visible;
  const [wasWanted, setWasWanted] = useState(false);
  if (isWanted !== wasWanted) {
    setWasWanted(isWanted);
    setOpened(isWanted ? 0 : undefined);
  }

  return (
    <>
      {!hideTriggerPoint && (
        <MiniImageSlider
          backgroundColor="divider"
          {...sliderProps}
          images={images.map((image, index) => ({ image, onPress: () => setOpened(index) }))}
          showImageCount
          imageCountProps={{ ...sliderProps.imageCountProps, onPress: setOpened }}
        >
          {children}
        </MiniImageSlider>
      )}
      <FullScreenGallery
        {...sliderProps}
        images={images}
        title={title}
        visible={opened !== undefined}
        active={opened}
        onClose={() => {
          setModalVisible?.(false);
          setOpened(undefined);
        }}
      />
    </>
  );
}
