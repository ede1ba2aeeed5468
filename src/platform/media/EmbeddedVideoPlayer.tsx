import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { buildSettings } from '#/platform/buildSettings';
import { WebView } from '#/platform/webView/WebView';
import type { WebViewHandle } from '#/platform/webView/WebViewProps';

export interface EmbeddedVideoHandle {
  restart: () => void;
}

interface EmbeddedVideoPlayerProps {
  ref?: Ref<EmbeddedVideoHandle>;
  /** Give the player another `key` for another video. */
  videoId: string;
  /** What a screen reader calls the player. */
  title: string;
  isPlaying: boolean;
  onReady: () => void;
  onEnd: () => void;
  /** The site could not be reached, or doesn't have the video. */
  onError: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The video site's own player: looping, with sound, and free to go full screen. */
export function EmbeddedVideoPlayer({
  ref,
  videoId,
  title,
  isPlaying,
  onReady,
  onEnd,
  onError,
  style,
}: EmbeddedVideoPlayerProps) {
  const page = useRef<WebViewHandle>(null);
  const [isReady, setIsReady] = useState(false);

  useImperativeHandle(ref, () => ({ restart: () => page.current?.postMessage('restart') }), []);

  useEffect(() => {
    if (isReady) page.current?.postMessage(isPlaying ? 'play' : 'pause');
  }, [isReady, isPlaying]);

  function receive(message: string) {
    if (message === 'ended') onEnd();
    if (message === 'error') onError();
    if (message === 'ready') {
      setIsReady(true);
      onReady();
    }
  }

  return (
    <WebView
      ref={page}
      title={title}
      // The site refuses to play in a page without an origin.
      source={{ html: playerPage(videoId), baseUrl: buildSettings.productUrl }}
      playsVideo
      onMessage={receive}
      onError={onError}
      style={style}
    />
  );
}

function playerPage(videoId: string) {
  // The id comes from the back end and must not end the script.
  const id = JSON.stringify(videoId).replace(/</g, '\\u003c');
  return `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, #player { display: block; width: 100%; height: 100%; margin: 0; background: black; }</style>
<div id="player"></div>
<script>
  const tell = (message) => window.ReactNativeWebView.postMessage(message);
  function onYouTubeIframeAPIReady() {
    const player = new YT.Player('player', {
      videoId: ${id},
      playerVars: { playsinline: 1, fs: 1, loop: 1, playlist: ${id} },
      events: {
        onReady: () => tell('ready'),
        onError: () => tell('error'),
        onStateChange: ({ data }) => data === YT.PlayerState.ENDED && tell('ended'),
      },
    });
    addEventListener('message', ({ data }) => {
      if (data === 'play') player.playVideo();
      if (data === 'pause') player.pauseVideo();
      if (data === 'restart') player.seekTo(0, true);
    });
  }
</script>
<script src="${buildSettings.videoSiteUrl}iframe_api" onerror="tell('error')"></script>`;
}
