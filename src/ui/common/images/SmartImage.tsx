import { reaction } from 'mobx';
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import { Picture, type PictureProps } from '#/platform/media/Picture';
import { CONSTANT_defaultPlaceImage } from '#/ui/tokens/images';

import { contentFits, type PicturePriority, type PictureSource, type ResizeMode } from './pictures';

export interface SmartImageProps extends Omit<PictureProps, 'source' | 'onError'> {
  source?: PictureSource | null;
  /** Shown when there is no picture or it can't be loaded. */
  fallbackSource?: PictureSource;
  priority?: PicturePriority;
  /** Sent with the request for the picture. */
  headers?: Record<string, string>;
  resizeMode?: ResizeMode;
  /** The picture can't be loaded. Called again when its fallback can't be either. */
  onError?: () => void;
  /** Drawn over the picture. */
  children?: ReactNode;
}

const defaultFallback = { uri: CONSTANT_defaultPlaceImage };

const addressOf = (source?: PictureSource | null) => (typeof source === 'object' ? source?.uri : source);

/** A picture of the app or from an address. It is kept on the phone once loaded, and never leaves a hole. */
export function SmartImage({
  source,
  fallbackSource = defaultFallback,
  headers,
  resizeMode = 'cover',
  style,
  onError,
  children,
  ...props
}: SmartImageProps) {
  const key = addressOf(source);
  const [failed, setFailed] = useState<readonly (typeof key)[]>([]);
  // A fallback may have the picture's own address. A phone's view loads that again only after another one, or none.
  const shown = [key, addressOf(fallbackSource)].find((one) => one && !failed.includes(one));

  // Without a network all pictures fail that aren't on the phone yet.
  useEffect(() => {
    if (failed.length === 0) return;
    const tryAgain = (isConnected: boolean) => isConnected && setFailed([]);
    return reaction(() => storeRegistry.appState.isConnected, tryAgain);
  }, [failed]);

  const picture: PictureProps = {
    contentFit: contentFits[resizeMode],
    accessibilityLabel: '',
    // A list draws new pictures in old views.
    recyclingKey: String(key),
    ...props,
    source: typeof shown === 'string' ? { uri: shown, headers } : (shown as PictureProps['source']),
    onError() {
      setFailed([...failed, shown]);
      onError?.();
    },
  };
  if (!children) return <Picture {...picture} style={style} />;
  return (
    <View style={style}>
      <Picture {...picture} style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}
