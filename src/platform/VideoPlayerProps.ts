import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoPlayerProps {
  /** The film's address. */
  source: string;
  isPaused: boolean;
  /** Its first picture is there. */
  onLoad: () => void;
  onError: () => void;
  style?: StyleProp<ViewStyle>;
}
