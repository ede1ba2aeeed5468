/*
 * Plays one YouTube video and covers the time before and after: an animation until the player is
 * ready, and an offer to try again when it fails. The status goes from loading to ready or failed,
 * and a retry leads back to loading. Whether the video plays is decided by the parent through
 * `playing`.
 */
import { useEffect, useRef, useState } from 'react';

import { EmbeddedVideoPlayer, type EmbeddedVideoHandle } from '#/platform/media/EmbeddedVideoPlayer';
import { Animation } from '#/ui/animations/Animation';
import { Box } from '#/ui/primitives/Box';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { CONSTANT_preLoaderAnimation } from '#/ui/tokens/animations';

import { getYoutubeIdFromURL } from './getYoutubeIdFromURL';

/** As long as a request may take. A player that hangs reports nothing. */
const LOADING_TIMEOUT = 60_000;

interface YoutubeVideoProps {
  url: string;
  title?: string;
  playing: boolean;
  /** A visible video starts again when it has ended. */
  visible: boolean;
}

/** Fills its parent. */
export function YoutubeVideo(props: YoutubeVideoProps) {
  // Another link gives another key, so React replaces the whole `Player`. Without it the new video
  // would inherit the old status, for example "failed".
  return <Player key={props.url} {...props} />;
}

function Player({ url, title = 'Video', playing, visible }: YoutubeVideoProps) {
  const player = useRef<EmbeddedVideoHandle>(null);
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  // The timer belongs to the loading status alone. A player that is ready after 10 seconds clears
  // it, so it can't be declared failed at 60, and unmounting clears it as well.
  useEffect(() => {
    if (status !== 'loading') return undefined;
    const timer = setTimeout(() => setStatus('failed'), LOADING_TIMEOUT);
    return () => clearTimeout(timer);
  }, [status]);

  // Returning here unmounts the player, so a retry mounts a fresh one and, as the status changes,
  // starts a new timer.
  if (status === 'failed') {
    return <LoadFailed padding={8} backgroundColor="surface" onRetry={() => setStatus('loading')} />;
  }
  return (
    <Box flex={1}>
      <EmbeddedVideoPlayer
        ref={player}
        videoId={getYoutubeIdFromURL(url)}
        title={title}
        isPlaying={playing}
        onReady={() => setStatus('ready')}
        onEnd={() => visible && player.current?.restart()}
        onError={() => setStatus('failed')}
        // A fully opaque web view can crash Android while its screen is animated.
        style={{ opacity: status === 'ready' ? 0.99 : 0 }}
      />
      {status === 'loading' && (
        <Box role="progressbar" aria-label="Loading the video" position="absolute" inset={0}>
          <Animation source={CONSTANT_preLoaderAnimation} autoPlay loop resizeMode="cover" />
        </Box>
      )}
    </Box>
  );
}
