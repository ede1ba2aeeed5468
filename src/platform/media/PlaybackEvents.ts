/** None of them is called once the playback has been stopped. */
export interface PlaybackEvents {
  onStart: () => void;
  onEnd: () => void;
  onError: (error: unknown) => void;
}
