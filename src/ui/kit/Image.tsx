import { StyleSheet } from 'react-native';

import { Picture, type PictureProps } from '#/platform/media/Picture';
import { Box, type BoxProps } from '#/ui/primitives/Box';

export enum LoadingEnum {
  eager,
  lazy,
}

export interface ImageProps extends Omit<BoxProps, 'children'> {
  source: {
    image?: string;
    /** A small version, shown until the picture has come. */
    thumbnail?: string;
  };
  /** A lazy picture is loaded when it comes near the screen. */
  loading?: LoadingEnum;
  imageProps?: PictureProps;
}

/** A picture that covers its box. When it can't be loaded the box stays empty. */
export function Image({ source, loading = LoadingEnum.lazy, imageProps, ...props }: ImageProps) {
  return (
    <Box {...props} overflow="hidden">
      {source.thumbnail ? (
        <Picture accessibilityLabel="" source={source.thumbnail} style={StyleSheet.absoluteFill} />
      ) : null}
      <Picture
        accessibilityLabel=""
        source={source.image}
        loading={loading === LoadingEnum.eager ? 'eager' : 'lazy'}
        transition={250}
        style={StyleSheet.absoluteFill}
        {...imageProps}
      />
    </Box>
  );
}
