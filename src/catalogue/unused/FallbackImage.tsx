/*
 * Turns two plain URLs into the source objects that `SmartImage` takes, and fits the picture whole
 * unless told otherwise.
 */
import { SmartImage, type SmartImageProps } from '#/ui/common/images/SmartImage';

export interface FallbackImageProps extends Pick<SmartImageProps, 'style' | 'priority' | 'resizeMode'> {
  uri: string;
  /** Shown when the picture itself can't be loaded. */
  defaultImageUri: string;
}

export function FallbackImage({
  uri,
  defaultImageUri,
  resizeMode = 'contain',
  ...props
}: FallbackImageProps) {
  // `props` is spread first, so it can't replace the sources set after it.
  return (
    <SmartImage
      {...props}
      source={{ uri }}
      fallbackSource={{ uri: defaultImageUri }}
      resizeMode={resizeMode}
    />
  );
}
