import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { AnimationPlayer } from '#/platform/AnimationPlayer';
import type { AnimationPlayerProps } from '#/platform/AnimationPlayerProps';

/** Plays one of the app's animations, as large as the box around it unless its style says otherwise. */
export const Animation = memo(function Animation({ style, ...props }: AnimationPlayerProps) {
  return <AnimationPlayer {...props} style={[styles.fill, style]} />;
});

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
});
