import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { StoryBatch } from '#/stores/records/Story';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_darkGradient, CONSTANT_darkOverlayAlpha } from '#/ui/tokens/colors';

import { CloseStoryButton } from './CloseStoryButton';
import { StoryProgressBars } from './StoryProgressBars';
import { StoryProvider } from './StoryProvider';
import { StorySwipeArea } from './StorySwipeArea';

export interface StoryPlayerProps {
  /** The batches of stories by their ids. Each names the batch that follows it. */
  stories: Readonly<Record<string, StoryBatch>>;
  initBatch: string;
  /** Called when the last story is over, or when the user closes the stories. */
  onEnd: () => void;
  /** Called to make way for the screen that a story leads to. */
  closeStory: () => void;
  /** Sent with the analytics events of the stories. */
  eventsAtrributes?: object;
}

/** Darkens the top of bright pictures, since the controls there are white. */
const SHADE = [CONSTANT_darkOverlayAlpha(0.5), CONSTANT_darkOverlayAlpha(0)] as const;

/** Tells stories in pictures and short films, as large as the place it is given. */
export function StoryPlayer({ stories, initBatch, onEnd, ...others }: StoryPlayerProps) {
  const [told, setTold] = useState([initBatch]);
  const isFocused = useIsFocused();
  const { top, bottom } = useEdgeInsets();
  const batch = stories[told.at(-1) ?? ''];
  if (!batch) return null;

  const openNextBatch = () => {
    const next = batch.meta?.nextBatchId;
    if (next && stories[next]) setTold([...told, next]);
    else onEnd();
  };

  return (
    <Box flex={1} paddingTop={top} paddingBottom={bottom} backgroundColor={CONSTANT_darkGradient}>
      {isFocused && <StatusBar style="light" />}
      <StoryProvider
        {...others}
        key={told.length}
        batch={batch}
        onNextBatch={openNextBatch}
        onPrevBatch={() => told.length > 1 && setTold(told.slice(0, -1))}
      >
        <StorySwipeArea isFocused={isFocused} />
        <LinearGradient colors={SHADE} style={[styles.shade, { height: top + 80 }]} />
        <StoryProgressBars isFocused={isFocused} />
      </StoryProvider>
      <CloseStoryButton onPress={onEnd} />
    </Box>
  );
}

const styles = StyleSheet.create({
  shade: { position: 'absolute', top: 0, right: 0, left: 0, pointerEvents: 'none' },
});
