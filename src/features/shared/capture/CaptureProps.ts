export interface CaptureProps {
  visible: boolean;
  /** Records a video instead of taking photos. */
  video?: boolean;
  /** Gets the URI and the MIME type of each photo or video. */
  onCapture: (uri: string, type: string) => void;
  /** Also called for the back button. */
  onClose: () => void;
}
