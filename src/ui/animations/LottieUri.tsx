import type { AnimationObject } from 'lottie-react-native';
import { useEffect, useState } from 'react';

import { outsideCall } from '#/foundation/api/outsideCall';
import { logError } from '#/foundation/logging/logError';
import { Box } from '#/ui/primitives/Box';

import { Animation, type AnimationProps } from './Animation';

interface LottieUriProps extends Omit<AnimationProps, 'source' | 'autoPlay'> {
  /** Address of the animation's document. */
  uri?: string;
  /** Plays until the document has loaded, or in its place when there is none. */
  source?: AnimationProps['source'];
}

/** An animation that the back end names. Without one its place stays empty. */
export function LottieUri({ uri, source, style, ...player }: LottieUriProps) {
  const [loaded, setLoaded] = useState<AnimationObject>();

  useEffect(() => {
    if (!uri) return;
    let isCurrent = true;
    loadAnimation(uri).then((animation) => isCurrent && setLoaded(animation), logError);
    return () => {
      isCurrent = false;
    };
  }, [uri]);

  const shown = loaded ?? source;
  return shown ? <Animation {...player} source={shown} autoPlay style={style} /> : <Box style={style} />;
}

async function loadAnimation(uri: string): Promise<AnimationObject> {
  const animation = await outsideCall<AnimationObject>(uri);
  if (!Array.isArray(animation?.layers)) throw new Error('The document is no animation');
  return animation;
}
