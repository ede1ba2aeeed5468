import { Asset } from 'expo-asset';
import { useId } from 'react';
import { View } from 'react-native';

import type { PictureProps } from './Picture';

const addressOf = (source: PictureProps['source']) => {
  if (typeof source === 'number') return Asset.fromModule(source).uri;
  return typeof source === 'object' ? source.uri : source;
};

/**
 * While `opacity` itself fades, a browser keeps the picture, and what lies over it, in layers of their own. Each has to
 * be drawn first, which leaves gaps in a page that is flung.
 */
const SHOWN = '--picture-shown';
const fading = document.createElement('style');
fading.textContent = `@property ${SHOWN} { syntax: '<number>'; inherits: false; initial-value: 1 }`;
document.head.append(fading);

/** Changed in place: were each picture that comes drawn anew, a page of them would stutter. */
const show = (picture: HTMLImageElement, isShown: boolean) => {
  picture.style.setProperty(SHOWN, isShown ? '1' : '0');
};

export function Picture({
  source,
  contentFit = 'cover',
  contentPosition,
  transition,
  priority,
  loading = 'lazy',
  blurRadius,
  tintColor,
  recyclingKey,
  accessibilityLabel,
  onLoad,
  onError,
  style,
  testID,
}: PictureProps) {
  const tint = useId();
  const blur = blurRadius ? `blur(${blurRadius}px)` : undefined;

  return (
    <View testID={testID} style={[{ overflow: 'hidden' }, style]}>
      {tintColor ? (
        <svg width={0} height={0}>
          <filter id={tint}>
            <feFlood floodColor={tintColor} />
            <feComposite in2="SourceAlpha" operator="atop" />
          </filter>
        </svg>
      ) : null}
      <img
        key={recyclingKey}
        alt={accessibilityLabel ?? ''}
        src={addressOf(source) || undefined}
        loading={loading ?? undefined}
        fetchPriority={priority === 'normal' ? 'auto' : (priority ?? 'auto')}
        onLoad={({ currentTarget }) => {
          show(currentTarget, true);
          const { naturalWidth: width, naturalHeight: height } = currentTarget;
          onLoad?.({ source: { width, height } });
        }}
        onError={({ currentTarget }) => {
          show(currentTarget, false);
          onError?.();
        }}
        style={{
          position: 'absolute',
          top: 0,
          left: 0,
          width: '100%',
          height: '100%',
          objectFit: contentFit,
          objectPosition: contentPosition,
          opacity: `var(${SHOWN})`,
          transition: transition ? `${SHOWN} ${transition}ms linear` : undefined,
          ...(transition ? { [SHOWN]: 0 } : undefined),
          filter: tintColor ? `url(#${tint})` : blur,
        }}
      />
    </View>
  );
}
