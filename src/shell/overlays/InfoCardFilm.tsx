/*
 * Shows a looping film in a box twice as high as wide, with a poster and a spinner until it plays.
 * A lookup turns the video's id or address into something playable, then the player's callbacks
 * move the state on from loading. The state is not reset for new props, so the caller has to give
 * another film another key.
 */
import { lazy, Suspense, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { useFilm } from '#/features/shared/stories/useFilm';
import type { VideoLink } from '#/stores/records/TripFeedWidget';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Box } from '#/ui/primitives/Box';

/**
 * React.lazy expects a default export, so the named one is wrapped. The player's code is fetched
 * when a film is first drawn.
 */
const VideoPlayer = lazy(async () => ({
  default: (await import('#/platform/media/VideoPlayer')).VideoPlayer,
}));

/** Plays a film of a phone's shape, again and again. Its poster shows until it has come, or when it can't. */
export function InfoCardFilm({ vimeoId, url, previewImgUrl, width }: VideoLink & { width: number }) {
  // `undefined` means that the lookup is still running. Any other result ends it, and the link's
  // own address and picture fill whatever it lacks.
  const film = useFilm(vimeoId || url || '');
  const [state, setState] = useState<'loading' | 'playing' | 'failed'>('loading');
  const address = film?.address || url;
  const poster = film?.picture || previewImgUrl;
  // Waits for the lookup and then, if there is an address, for the player. Both `playing` and
  // `failed` end the wait.
  const isWaiting = film === undefined || (address && state === 'loading');

  return (
    <Box width={width} height={width * 2} borderRadius={5} overflow="hidden">
      {poster && state !== 'playing' ? (
        <SmartImage source={{ uri: poster }} style={StyleSheet.absoluteFill} />
      ) : null}
      {film !== undefined && address && state !== 'failed' ? (
        <Suspense>
          <VideoPlayer
            source={address}
            isPaused={false}
            isLooping
            contentFit="cover"
            onLoad={() => setState('playing')}
            onError={() => setState('failed')}
            style={styles.film}
          />
        </Suspense>
      ) : null}
      {isWaiting && <ActivityIndicator aria-label="Loading" size="large" style={StyleSheet.absoluteFill} />}
    </Box>
  );
}

const styles = StyleSheet.create({ film: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' } });
