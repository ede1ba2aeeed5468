import type { AnimationObject } from 'lottie-react-native';

/** Loads an animation's document, which is the same one each time. */
export type AnimationSource = () => Promise<{ default: AnimationObject }>;
