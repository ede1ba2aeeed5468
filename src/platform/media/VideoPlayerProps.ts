import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoPlayerProps {
  /** The film's address. */
  source: string;
  isPaused: boolean;
  /** Begins again when it ends. */
  isLooping?: boolean;
  /** Whether it is cut to fill its box or seen as a whole. */
  contentFit?: 'cover' | 'contain';
  /** Its first picture is there. */
  onLoad?: () => void;
  /** It has played to its end, and starts from the beginning when it is played again. */
  onEnd?: () => void;
  onError: () => void;
  style?: StyleProp<ViewStyle>;
}
