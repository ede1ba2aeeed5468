import type { AnimationItem } from 'lottie-web';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { Animated, View } from 'react-native';

import { useEffectEvent } from '#/platform/react/useEffectEvent';

import type { AnimationPlayerProps } from './AnimationPlayerProps';

const FIT = { contain: 'xMidYMid meet', cover: 'xMidYMid slice' };

/** At the very end of the last frame its layers are over and nothing shows any more. */
const BEFORE_END = 0.01;

/** In a flex box each frame would lay out the whole page anew. Without a font size there is no gap below. */
const APART = { contain: 'strict', display: 'block', fontSize: 0 } as object;

const wantsStillness = () => matchMedia('(prefers-reduced-motion: reduce)').matches;

/** A loop that is scrolled out of sight would go on keeping the page busy. */
function restUnseen(element: Element, loading: Promise<AnimationItem | undefined>) {
  let isResting = false;
  const observer = new IntersectionObserver(
    ([entry]) => {
      void loading.then((film) => {
        if (!film) return;
        if (entry?.isIntersecting && isResting) film.play();
        isResting = !entry?.isIntersecting && !film.isPaused;
        if (isResting) film.pause();
      });
    },
    { threshold: 0.9 },
  );
  observer.observe(element);
  return () => observer.disconnect();
}

function Player({
  ref,
  source,
  autoPlay,
  loop = true,
  speed = 1,
  progress,
  resizeMode = 'contain',
  style,
  onAnimationFinish,
}: Omit<AnimationPlayerProps, 'progress'> & { progress?: number }) {
  const container = useRef<View>(null);
  const loading = useRef<Promise<AnimationItem | undefined>>(undefined);
  const finish = useRef(onAnimationFinish);
  const lastFrame = source.op - source.ip - BEFORE_END;

  /** Also works while the player is still loading. */
  const direct = (act: (film: AnimationItem) => void) => {
    void loading.current?.then((film) => film && act(film));
  };

  const play = (from = source.ip, to = source.op) =>
    direct((film) => {
      if (!wantsStillness()) return film.playSegments([from, to], true);
      film.goToAndStop(loop ? 0 : lastFrame, true);
      if (!loop) finish.current?.();
    });

  useImperativeHandle(ref, () => ({
    play,
    pause: () => direct((film) => film.pause()),
    reset: () =>
      direct((film) => {
        film.resetSegments(true);
        film.goToAndStop(0, true);
      }),
  }));

  useEffect(() => {
    finish.current = onAnimationFinish;
  });

  useEffect(() => {
    let isGone = false;
    const film = import('lottie-web/build/player/lottie_light').then(({ default: lottie }) => {
      if (isGone) return undefined;
      const item = lottie.loadAnimation({
        container: container.current as unknown as Element,
        autoplay: false,
        loop,
        // The player works on the document it is given, and others may show the same one.
        animationData: structuredClone(source),
        rendererSettings: { preserveAspectRatio: FIT[resizeMode] },
      });
      // Half the work for the page, and nobody sees a difference.
      item.setSubframe(false);
      item.addEventListener('complete', () => finish.current?.());
      return item;
    });
    loading.current = film;
    const stopWatching = loop && restUnseen(container.current as unknown as Element, film);
    return () => {
      isGone = true;
      if (stopWatching) stopWatching();
      void film.then((item) => item?.destroy());
    };
  }, [source, loop, resizeMode]);

  useEffect(() => {
    direct((film) => film.setSpeed(speed));
  }, [source, loop, resizeMode, speed]);

  const playWhole = useEffectEvent(() => play());
  useEffect(() => {
    if (autoPlay) playWhole();
  }, [source, loop, resizeMode, autoPlay]);

  useEffect(() => {
    if (progress !== undefined) direct((film) => film.goToAndStop(progress * lastFrame, true));
  }, [source, loop, resizeMode, progress, lastFrame]);

  return <View ref={container} style={[style, APART]} />;
}

export const AnimationPlayer = Animated.createAnimatedComponent(Player);
