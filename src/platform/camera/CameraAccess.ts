export interface CameraAccess {
  isCameraRefused: boolean;
  /** False when it wasn't asked for. */
  isMicrophoneRefused: boolean;
}
