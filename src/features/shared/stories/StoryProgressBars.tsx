import { useEffect } from 'react';

import { loadPictures } from '#/platform/media/pictureCache';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Row } from '#/ui/primitives/Row';

import { ProgressBar } from './ProgressBar';
import { thumbnail } from './storyPictures';
import { useStory } from './StoryProvider';

/** Far longer than it takes to see what a picture shows, for stories that don't say how long they are. */
const USUAL_DURATION = 5000;

/** How many stories there are, and how far they have been told. */
export function StoryProgressBars({ isFocused }: { isFocused: boolean }) {
  const { stories, index, isReady, isHeld, moveNext } = useStory();
  const { top } = useEdgeInsets();

  useEffect(() => {
    void loadPictures(stories.map(thumbnail));
  }, [stories]);

  return (
    <Row position="absolute" top={top + 22} right={56} left={12} gap={4}>
      {stories.map((story, position) => (
        <ProgressBar
          key={position}
          state={position === index ? 'running' : position < index ? 'done' : 'empty'}
          duration={story.duration || USUAL_DURATION}
          isPaused={!isReady || isHeld || !isFocused}
          onEnd={moveNext}
        />
      ))}
    </Row>
  );
}
