/*
 * Maps animation files to functions that `require` them when called and return the animation
 * object directly, with no promise to await. The first call for a file evaluates its JSON
 * synchronously; later calls get the same object from the module cache. Lottie is imported for its
 * type alone, so this module doesn't load that library at run time.
 */
import type { AnimationObject } from 'lottie-react-native';

/** Animations that load when they are first asked for. */

export const CONSTANT_visaSuccessAnimation = (): AnimationObject =>
  require('#assets/animations/visaSuccessAnimation.json');
/**
 * `require` is untyped here, so the return type is taken on trust: the compiler doesn't compare
 * the JSON with `AnimationObject`.
 */
export const CONSTANT_journalPublishingLoop = (): AnimationObject =>
  require('#assets/animations/journalPublishingLoop.json');
export const CONSTANT_journalPublishEnd = (): AnimationObject =>
  require('#assets/animations/journalPublishEnd.json');
export const CONSTANT_dealsFlare = (): AnimationObject => require('#assets/animations/dealsFlare.json');
/**
 * Since the cached object is shared by all callers, changing it in one place would alter it for
 * the others; copy it before editing.
 */
export const CONSTANT_splashAnimation = (): AnimationObject =>
  require('#assets/animations/splashAnimation.json');
export const CONSTANT_qlmAnimatedLoop = (): AnimationObject =>
  require('#assets/animations/qlmAnimatedLoop.json');
export const CONSTANT_qlmAnimatedTick = (): AnimationObject =>
  require('#assets/animations/qlmAnimatedTick.json');
/**
 * As each `require` sits in its own function, asking for this variant leaves the other two
 * unevaluated.
 */
export const CONSTANT_preLoaderAnimation = (): AnimationObject =>
  require('#assets/animations/preLoaderAnimation.json');
export const CONSTANT_preLoaderAnimation2 = (): AnimationObject =>
  require('#assets/animations/preLoaderAnimation2.json');
export const CONSTANT_preLoaderAnimation3 = (): AnimationObject =>
  require('#assets/animations/preLoaderAnimation3.json');
/**
 * The first call blocks until the file is evaluated, so a large animation is better asked for
 * before the moment it must appear.
 */
export const CONSTANT_laidBackIntensityAnimation = (): AnimationObject =>
  require('#assets/animations/laidBackIntensityAnimation.json');
export const CONSTANT_journalPublishSuccess = (): AnimationObject =>
  require('#assets/animations/journalPublishSuccess.json');
export const CONSTANT_moderateIntensityAnimation = (): AnimationObject =>
  require('#assets/animations/moderateIntensityAnimation.json');
export const CONSTANT_packedIntensityAnimation = (): AnimationObject =>
  require('#assets/animations/packedIntensityAnimation.json');
export const CONSTANT_dealHunterAnimation = (): AnimationObject =>
  require('#assets/animations/dealHunterAnimation.json');
export const CONSTANT_midRangeAnimation = (): AnimationObject =>
  require('#assets/animations/midRangeAnimation.json');
export const CONSTANT_flexibleAnimation = (): AnimationObject =>
  require('#assets/animations/flexibleAnimation.json');

/** Played by the starter screen. */
export const starterSplashAnimation = (): AnimationObject =>
  require('#assets/animations/starterSplashAnimation.json');
