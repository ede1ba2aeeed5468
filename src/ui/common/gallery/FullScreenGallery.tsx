/*
 * Shows an image slider across the width of the window in a dark modal, under a bar with the title
 * and a close button. The owner controls `visible`; both the close button and the modal's own
 * request to close end in `onClose`, and the modal stays until the owner changes `visible`.
 */
import { Modal } from '#/platform/display/Modal';
import { useWindowSize } from '#/platform/display/window';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { MiniImageSlider, type MiniImageSliderProps } from '#/ui/kit/MiniImageSlider';
import { Box } from '#/ui/primitives/Box';
import { CloseButton } from '#/ui/primitives/CloseButton';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

interface FullScreenGalleryProps extends MiniImageSliderProps {
  title?: string;
  visible: boolean;
  onClose: () => void;
}

export function FullScreenGallery({ title, visible, onClose, ...sliderProps }: FullScreenGalleryProps) {
  // Read from the window so that the slider is as wide as the screen, whatever `width` the caller
  // passes.
  const { width } = useWindowSize();
  const insets = useEdgeInsets();
  // The slider's fixed size, square corners and thumbnails come after `sliderProps`, so the look
  // of a small slider on a page does not carry over. Other settings of the image count are kept,
  // but its `onPress` is removed.
  return (
    <Modal
      aria-label={title || 'Pictures'}
      transparent
      statusBarStyle="light"
      animationType="slide"
      visible={visible}
      onRequestClose={onClose}
    >
      <Column
        flex={1}
        paddingTop={insets.top}
        paddingBottom={insets.bottom}
        backgroundColor="rgba(0, 0, 0, 0.9)"
      >
        <Row
          alignItems="center"
          justifyContent="space-between"
          gap={16}
          minHeight={56}
          paddingHorizontal={16}
        >
          <Text variant="semiBold" fontSize={17} color="textInverse">
            {title}
          </Text>
          <CloseButton iconProps={{ fill: 'neutral001' }} onPress={onClose} />
        </Row>
        <Box flex={1} justifyContent="center">
          <MiniImageSlider
            {...sliderProps}
            width={width}
            height={255}
            borderRadius={0}
            borderTopLeftRadius={0}
            borderTopRightRadius={0}
            showImageCount
            imageCountProps={{ ...sliderProps.imageCountProps, onPress: undefined }}
            thumbnailProps={{ showThumbnail: true }}
            warpperProps={{ gap: 16 }}
          />
        </Box>
      </Column>
    </Modal>
  );
}
