import type { AnimationObject } from 'lottie-react-native';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { logError } from '#/foundation/logging/logError';
import { AnimationPlayer } from '#/platform/media/AnimationPlayer';
import type { AnimationHandle, AnimationPlayerProps } from '#/platform/media/AnimationPlayerProps';

import type { AnimationSource } from './AnimationSource';

export interface AnimationProps extends Omit<AnimationPlayerProps, 'source'> {
  /** One of the app's own animations, or a document that the back end has sent. */
  source: AnimationSource | AnimationObject;
}

type Order = (player: AnimationHandle) => void;

/** Plays an animation, as large as the box around it unless its style says otherwise. */
export function Animation({ ref, source, style, ...props }: AnimationProps) {
  const animation = useDocument(source);
  const player = useRef<AnimationHandle>(null);
  const lastOrder = useRef<Order>(undefined);

  /** Calls the player. While the document is still loading, the last call waits for the player. */
  const order = (act: Order) => {
    if (player.current) act(player.current);
    else lastOrder.current = act;
  };

  useImperativeHandle(ref, () => ({
    play: (from, to) => order((handle) => handle.play(from, to)),
    pause: () => order((handle) => handle.pause()),
    reset: () => order((handle) => handle.reset()),
  }));

  useEffect(() => {
    if (!animation || !player.current) return;
    lastOrder.current?.(player.current);
    lastOrder.current = undefined;
  }, [animation]);

  if (!animation) return <View style={[styles.fill, style]} />;
  return <AnimationPlayer {...props} ref={player} source={animation} style={[styles.fill, style]} />;
}

function useDocument(source: AnimationProps['source']): AnimationObject | undefined {
  const [loaded, setLoaded] = useState<{ source: AnimationSource; document: AnimationObject }>();

  useEffect(() => {
    if (typeof source !== 'function') return;
    let isCurrent = true;
    source().then((module) => isCurrent && setLoaded({ source, document: module.default }), logError);
    return () => {
      isCurrent = false;
    };
  }, [source]);

  if (typeof source !== 'function') return source;
  return loaded?.source === source ? loaded.document : undefined;
}

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
});
