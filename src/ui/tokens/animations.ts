/*
 * Maps each animation JSON file to a function that imports it when called and returns a promise.
 * Loading this module therefore loads no animation data; the cost falls on the first call for a
 * file, and later calls reuse the module already loaded. The functions share no state and can be
 * called in any order. A failed load rejects the promise, so the caller has to handle that.
 */
import type { AnimationSource } from '#/ui/animations/AnimationSource';

/** Each animation is loaded when it is first played. */
export const CONSTANT_rewards_value_prop: AnimationSource = () =>
  import('#assets/animations/rewards_value_prop.json');
/**
 * The path is written out as a literal because the bundler must see it at build time; one put
 * together from a variable could not be resolved in advance.
 */
export const CONSTANT_customize_value_prop: AnimationSource = () =>
  import('#assets/animations/customize_value_prop.json');
/**
 * The arrow function is what delays the load. A bare `import()` here would start as soon as this
 * module is evaluated.
 */
export const CONSTANT_umbrella_animation: AnimationSource = () =>
  import('#assets/animations/umbrella_animation.json');
export const CONSTANT_deals_value_prop: AnimationSource = () =>
  import('#assets/animations/deals_value_prop.json');
export const CONSTANT_new_offer_value_prop: AnimationSource = () =>
  import('#assets/animations/new_offer_value_prop.json');
/**
 * The right and the wrong answer are separate files, so a round loads only the outcome it plays.
 */
export const CONSTANT_game_right_answer: AnimationSource = () =>
  import('#assets/animations/game_right_answer.json');
export const CONSTANT_game_wrong_answer: AnimationSource = () =>
  import('#assets/animations/game_wrong_answer.json');
export const CONSTANT_boat_animation: AnimationSource = () =>
  import('#assets/animations/boat_animation.json');
export const CONSTANT_star_animation: AnimationSource = () =>
  import('#assets/animations/star_animation.json');
/**
 * The part after `CONSTANT_` repeats the file name with its exact case. Keep it so in the path,
 * since a case-sensitive file system won't find a name that differs only in case.
 */
export const CONSTANT_lowRating_star: AnimationSource = () =>
  import('#assets/animations/lowRating_star.json');
export const CONSTANT_SavedItineraries: AnimationSource = () =>
  import('#assets/animations/SavedItineraries.json');
/**
 * Spelled with one p here and with two in `ZuppoAnimation`; each path has to keep the spelling of
 * its own file.
 */
export const CONSTANT_chatBot_zupo: AnimationSource = () => import('#assets/animations/chatBot_zupo.json');
export const CONSTANT_confetti_animation: AnimationSource = () =>
  import('#assets/animations/confetti_animation.json');
export const CONSTANT_itineraryLottie: AnimationSource = () =>
  import('#assets/animations/itineraryLottie.json');
export const CONSTANT_HEART_ANIMATION: AnimationSource = () =>
  import('#assets/animations/HEART_ANIMATION.json');
/**
 * The single P in the middle is part of the file name too, so correcting it here alone would break
 * the import.
 */
export const CONSTANT_POPERS_ANIMATION: AnimationSource = () =>
  import('#assets/animations/POPERS_ANIMATION.json');
export const CONSTANT_SHIMMER_LOADER: AnimationSource = () =>
  import('#assets/animations/SHIMMER_LOADER.json');
export const CONSTANT_ZuppoAnimation: AnimationSource = () =>
  import('#assets/animations/ZuppoAnimation.json');
export const CONSTANT_DealsOffersAnimation: AnimationSource = () =>
  import('#assets/animations/DealsOffersAnimation.json');
export const CONSTANT_RewardAnimation: AnimationSource = () =>
  import('#assets/animations/RewardAnimation.json');
export const CONSTANT_SupportAnimation: AnimationSource = () =>
  import('#assets/animations/SupportAnimation.json');
export const CONSTANT_DotAnimation: AnimationSource = () => import('#assets/animations/DotAnimation.json');
export const CONSTANT_refer_earn_animation: AnimationSource = () =>
  import('#assets/animations/refer_earn_animation.json');
export const CONSTANT_PelmarChatBubbleAnimation: AnimationSource = () =>
  import('#assets/animations/PelmarChatBubbleAnimation.json');
/**
 * The wheel and its button load independently, so one can be ready before the other.
 */
export const CONSTANT_WheelSpinZupoAnimation: AnimationSource = () =>
  import('#assets/animations/WheelSpinZupoAnimation.json');
export const CONSTANT_WheelSpinButtonAnimation: AnimationSource = () =>
  import('#assets/animations/WheelSpinButtonAnimation.json');
export const CONSTANT_coinAnimation: AnimationSource = () => import('#assets/animations/coinAnimation.json');
/**
 * Easily mixed up with `CONSTANT_coinCollectedAnimation`, which loads another file.
 */
export const CONSTANT_onCoinCollectAnimation: AnimationSource = () =>
  import('#assets/animations/onCoinCollectAnimation.json');
export const CONSTANT_coinCollectedAnimation: AnimationSource = () =>
  import('#assets/animations/coinCollectedAnimation.json');
export const CONSTANT_keepSearchingCoinAnimation: AnimationSource = () =>
  import('#assets/animations/keepSearchingCoinAnimation.json');
/**
 * This and the next two, Found and Empty, load one file each. The first call for one of them still
 * has to wait for its file, even if the others are already loaded.
 */
export const CONSTANT_itineraryGameKangarooAnimation: AnimationSource = () =>
  import('#assets/animations/itineraryGameKangarooAnimation.json');
export const CONSTANT_itineraryGameKangarooFoundAnimation: AnimationSource = () =>
  import('#assets/animations/itineraryGameKangarooFoundAnimation.json');
export const CONSTANT_itineraryGameKangarooEmptyAnimation: AnimationSource = () =>
  import('#assets/animations/itineraryGameKangarooEmptyAnimation.json');
/**
 * Idle, increase and decrease are separate files as well. To change between them without a pause,
 * call all three functions beforehand.
 */
export const CONSTANT_itineraryGameCountIdleAnimation: AnimationSource = () =>
  import('#assets/animations/itineraryGameCountIdleAnimation.json');
export const CONSTANT_itineraryGameCountIncreaseAnimation: AnimationSource = () =>
  import('#assets/animations/itineraryGameCountIncreaseAnimation.json');
export const CONSTANT_itineraryGameCountDecreaseAnimation: AnimationSource = () =>
  import('#assets/animations/itineraryGameCountDecreaseAnimation.json');
export const CONSTANT_pdgEntryPointAnimation: AnimationSource = () =>
  import('#assets/animations/pdgEntryPointAnimation.json');
export const CONSTANT_diwaliLightAnimation: AnimationSource = () =>
  import('#assets/animations/diwaliLightAnimation.json');
/**
 * From here to the end, `animationsOnDemand.ts` exports the same names for the same files, but its
 * functions return the animation itself, not a promise. Switching an import from one module to the
 * other therefore changes what the caller must do with the result.
 */
export const CONSTANT_visaSuccessAnimation: AnimationSource = () =>
  import('#assets/animations/visaSuccessAnimation.json');
/**
 * The loop, the end and, further down, the success animation of publishing are three files;
 * loading one doesn't bring in the others.
 */
export const CONSTANT_journalPublishingLoop: AnimationSource = () =>
  import('#assets/animations/journalPublishingLoop.json');
export const CONSTANT_journalPublishEnd: AnimationSource = () =>
  import('#assets/animations/journalPublishEnd.json');
export const CONSTANT_dealsFlare: AnimationSource = () => import('#assets/animations/dealsFlare.json');
export const CONSTANT_splashAnimation: AnimationSource = () =>
  import('#assets/animations/splashAnimation.json');
export const CONSTANT_qlmAnimatedLoop: AnimationSource = () =>
  import('#assets/animations/qlmAnimatedLoop.json');
export const CONSTANT_qlmAnimatedTick: AnimationSource = () =>
  import('#assets/animations/qlmAnimatedTick.json');
/**
 * The first of three numbered variants has no number in its name, so a name built from an index
 * must treat it as a special case.
 */
export const CONSTANT_preLoaderAnimation: AnimationSource = () =>
  import('#assets/animations/preLoaderAnimation.json');
export const CONSTANT_preLoaderAnimation2: AnimationSource = () =>
  import('#assets/animations/preLoaderAnimation2.json');
export const CONSTANT_preLoaderAnimation3: AnimationSource = () =>
  import('#assets/animations/preLoaderAnimation3.json');
/**
 * One of three intensity animations; the moderate and the packed one follow after
 * `CONSTANT_journalPublishSuccess`.
 */
export const CONSTANT_laidBackIntensityAnimation: AnimationSource = () =>
  import('#assets/animations/laidBackIntensityAnimation.json');
export const CONSTANT_journalPublishSuccess: AnimationSource = () =>
  import('#assets/animations/journalPublishSuccess.json');
export const CONSTANT_moderateIntensityAnimation: AnimationSource = () =>
  import('#assets/animations/moderateIntensityAnimation.json');
export const CONSTANT_packedIntensityAnimation: AnimationSource = () =>
  import('#assets/animations/packedIntensityAnimation.json');
/**
 * This and the next two each load one file, so offering all three at once means three separate
 * loads.
 */
export const CONSTANT_dealHunterAnimation: AnimationSource = () =>
  import('#assets/animations/dealHunterAnimation.json');
export const CONSTANT_midRangeAnimation: AnimationSource = () =>
  import('#assets/animations/midRangeAnimation.json');
export const CONSTANT_flexibleAnimation: AnimationSource = () =>
  import('#assets/animations/flexibleAnimation.json');

/** Played by the starter screen; another one than `CONSTANT_splashAnimation`. */
export const starterSplashAnimation: AnimationSource = () =>
  import('#assets/animations/starterSplashAnimation.json');
