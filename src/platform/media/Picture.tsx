import { Image, type ImageProps } from 'expo-image';

type Shared =
  'accessibilityLabel' | 'contentFit' | 'loading' | 'priority' | 'recyclingKey' | 'style' | 'testID';

export interface PictureProps extends Pick<ImageProps, Shared> {
  /** Shipped with the app, or from an address. Browsers leave the headers out. */
  source?: number | string | { uri?: string; headers?: Record<string, string> };
  contentPosition?: 'left';
  /** The picture fades in, for so many milliseconds. */
  transition?: number;
  blurRadius?: number;
  tintColor?: string;
  onLoad?: (event: { source: { width: number; height: number } }) => void;
  onError?: () => void;
}

export function Picture({ source, ...props }: PictureProps) {
  // The library throws on a URL that is no text, which a malformed reply may hold.
  const isMalformed = typeof source === 'object' && typeof (source?.uri ?? '') !== 'string';
  return <Image {...props} source={isMalformed ? undefined : source} />;
}
