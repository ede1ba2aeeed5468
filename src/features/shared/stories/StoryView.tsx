/*
 * Shows one story over a blurred, enlarged copy of its own picture. A story with a `video` goes
 * through `Film`, which falls back to `Picture` when the film can't be had; the others use
 * `Picture` directly. Either way the visible part calls `setReady` from the story context, which
 * removes the spinner and lets the progress bar run. The caller keys this view by story index, so
 * a failure noted for one story doesn't carry over to the next.
 */
import { lazy, Suspense, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_white } from '#/ui/tokens/colors';

import { fullPicture, thumbnail } from './storyPictures';
import { useStory } from './StoryProvider';
import { useFilm } from './useFilm';

/**
 * Loads the player's module when a film is first rendered. `lazy` expects a default export, so the
 * named one is wrapped.
 */
const VideoPlayer = lazy(async () => ({
  default: (await import('#/platform/media/VideoPlayer')).VideoPlayer,
}));

/** The story's picture or film, and a spinner until it has come. */
export function StoryView({ isPaused }: { isPaused: boolean }) {
  const { story, isReady } = useStory();
  return (
    <Box flex={1} overflow="hidden">
      <SmartImage source={{ uri: thumbnail(story) }} blurRadius={12} style={styles.backdrop} />
      {story.video ? <Film video={story.video} isPaused={isPaused} /> : <Picture />}
      {!isReady && (
        <ActivityIndicator
          aria-label="Loading"
          size="large"
          color={CONSTANT_white}
          style={StyleSheet.absoluteFill}
        />
      )}
    </Box>
  );
}

/**
 * `address` replaces the sized picture when given; without it, the picture is sized for the
 * window.
 */
function Picture({ address }: { address?: string }) {
  const { story, setReady } = useStory();
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) {
    return (
      <Box flex={1} justifyContent="center" padding={32}>
        <Text role="alert" variant="body" textAlign="center" color="textInverse">
          We couldn’t load this story.
        </Text>
      </Box>
    );
  }
  return (
    <ProgressiveImage
      source={{ uri: address ?? fullPicture(story) }}
      thumbnailSource={{ uri: thumbnail(story) }}
      resizeMode="contain"
      priority="high"
      containerStyle={StyleSheet.absoluteFill}
      onLoadEnd={setReady}
      onError={() => {
        // A failure also counts as ready. Otherwise the spinner would stay and the bar would never
        // start, leaving the viewer on this story.
        setHasFailed(true);
        setReady();
      }}
    />
  );
}

/** The story's film. When it can't be played, the story shows its picture for as long. */
function Film({ video, isPaused }: { video: string; isPaused: boolean }) {
  const { story, isReady, setReady } = useStory();
  const film = useFilm(video);
  const [hasFailed, setHasFailed] = useState(false);
  // `null` means there is no film to play. While `film` is `undefined`, the code below shows just
  // the poster, if the story has a picture.
  if (film === null || hasFailed) return <Picture address={story.image} />;

  // `||` also passes over an empty `image`, so the film's own picture can serve.
  const poster = story.image || film?.picture;
  return (
    <>
      {!isReady && poster ? (
        <ProgressiveImage
          source={{ uri: poster }}
          resizeMode="contain"
          containerStyle={StyleSheet.absoluteFill}
        />
      ) : null}
      {film && (
        <Suspense>
          <VideoPlayer
            source={film.address}
            isPaused={isPaused}
            onLoad={setReady}
            onError={() => setHasFailed(true)}
            style={styles.film}
          />
        </Suspense>
      )}
    </>
  );
}

/**
 * Scaling by 1.1 pushes the backdrop 5% past each edge, where the box's hidden overflow cuts it
 * off.
 */
const styles = StyleSheet.create({
  // Fills the screen around a picture of another shape.
  backdrop: { ...StyleSheet.absoluteFill, opacity: 0.45, transform: [{ scale: 1.1 }] },
  film: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
