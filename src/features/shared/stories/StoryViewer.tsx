import { useWindowSize } from '#/platform/display/window';
import { ZoomModal } from '#/ui/common/modals/ZoomModal';
import { Box } from '#/ui/primitives/Box';

import { StoryPlayer, type StoryPlayerProps } from './StoryPlayer';

export type ToldStories = Pick<StoryPlayerProps, 'stories' | 'initBatch' | 'eventsAtrributes'>;

interface StoryViewerProps {
  told: ToldStories;
  isOpen: boolean;
  onClose: () => void;
  /** Called in place of `onClose` for the back button. */
  onBack?: () => void;
}

/** Stories that zoom in over the whole screen. */
export function StoryViewer({ told, isOpen, onClose, onBack = onClose }: StoryViewerProps) {
  const { width, height } = useWindowSize();
  return (
    <ZoomModal aria-label="Stories" isVisible={isOpen} onClose={onBack}>
      <Box width={width} height={height}>
        <StoryPlayer {...told} onEnd={onClose} closeStory={onClose} />
      </Box>
    </ZoomModal>
  );
}
