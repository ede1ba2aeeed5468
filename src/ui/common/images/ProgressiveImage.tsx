import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { PictureSource } from './pictures';
import { SmartImage, type SmartImageProps } from './SmartImage';

export interface ProgressiveImageProps extends Omit<SmartImageProps, 'onLoad' | 'transition'> {
  /** A tiny picture, seen until the full one has come. */
  thumbnailSource?: PictureSource;
  /** In milliseconds. */
  thumbnailFadeDuration?: number;
  imageFadeDuration?: number;
  /** Gives the picture its size. */
  containerStyle?: StyleProp<ViewStyle>;
  /** The full picture, or its fallback, has come and starts to show. */
  onLoadEnd?: () => void;
}

/** A picture that fades in over its thumbnail. */
export function ProgressiveImage({
  thumbnailSource,
  thumbnailFadeDuration = 250,
  imageFadeDuration = 250,
  containerStyle,
  style,
  onLoadEnd,
  children,
  ...props
}: ProgressiveImageProps) {
  return (
    <View style={[styles.container, containerStyle]}>
      {thumbnailSource ? (
        <SmartImage
          source={thumbnailSource}
          fallbackSource={thumbnailSource}
          priority={props.priority}
          resizeMode={props.resizeMode}
          transition={thumbnailFadeDuration}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      <SmartImage
        {...props}
        transition={imageFadeDuration}
        style={[StyleSheet.absoluteFill, style]}
        onLoad={onLoadEnd}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ container: { overflow: 'hidden' } });
