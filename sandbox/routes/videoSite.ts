import type { RouteTable } from '#sandbox/frame/routeTable';

/** As much of an embedded player as the app uses, over the sandbox's own videos. */
const playerScript = (origin: string) => `
window.YT = {
  PlayerState: { ENDED: 0 },
  Player: function (id, { videoId, playerVars, events }) {
    const video = Object.assign(document.createElement('video'), { id, controls: true, playsInline: true });
    video.loop = playerVars.loop === 1;
    video.style.objectFit = 'cover';
    video.onloadeddata = events.onReady;
    video.onerror = events.onError;
    video.onended = () => events.onStateChange({ data: 0 });
    video.src = '${origin}/videos/' + encodeURIComponent(videoId) + '-wide.mp4';
    document.getElementById(id).replaceWith(video);

    // The videos have no sound, and a browser starts a muted one without a click.
    video.muted = true;
    this.playVideo = () => video.play().catch(() => {});
    this.pauseVideo = () => video.pause();
    this.seekTo = (seconds) => {
      video.currentTime = seconds;
      this.playVideo();
    };
  },
};
onYouTubeIframeAPIReady();
`;

export function videoSiteRoutes({ web }: RouteTable) {
  web.get(
    'iframe_api',
    ({ origin }) =>
      new Response(playerScript(origin.replace(/\/$/, '')), {
        headers: { 'Content-Type': 'text/javascript' },
      }),
  );
}
