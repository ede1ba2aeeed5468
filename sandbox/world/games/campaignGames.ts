/*
 * Defines the games of the campaigns as plain data, with their rules, prizes, questions and end
 * screens. Small helpers build rewards and questions; campaignGames then adds dates from the clock
 * and merges everything into configurations keyed by game id. The rules that players read are
 * written by hand next to the numbers they describe, so the two have to be changed together. No
 * results are kept here.
 */
import type { GameConfig, GameOutcome, GameReward, QuizQuestion } from '#/stores/records/Game';
import type { Clock } from '#sandbox/world/clock';
import { DAY_MS } from '#sandbox/world/dates';
import { picture } from '#sandbox/world/picture';

/**
 * Follows the instructions of each game that doesn't bring its own terms. The 30 days named here
 * have to match validDuration in coupon.
 */
const terms =
  '<ul><li>Everybody plays once.</li><li>What you win is yours at once.</li><li>Coupons are good for 30 days.</li></ul>';

/**
 * Not every type has an entry. A game without one gets an empty paragraph, unless it brings its
 * own terms.
 */
const howToPlay: Partial<Record<GameConfig['gameType'], string>> = {
  SPIN: 'One spin, and five of the six fields win: coupons of up to ₹2,000, or coins.',
  POP_UP:
    'You have one minute. Tap <b>our logo, the Q with the paper plane,</b> wherever it turns up. Catch six and 150 coins are yours.',
  QUIZ: 'Four questions about the places we love. Two right answers win.',
  LUCKY_DRAW: 'Answer two of four questions right, and your name goes into the draw.',
};

/**
 * Each name stands for a picture that shows one rule, and the coin hunt shows them in this order.
 */
const huntRules = [
  'coins-hide-all-over-the-app',
  'scroll-to-the-foot-of-any-screen',
  'tap-every-coin-that-lights-up',
  'three-minutes-to-win-an-island',
];

const coins = (amount: number, isDomesticReward = false): GameReward => ({
  type: 'LOYALTY_POINT',
  reward: amount,
  value: amount,
  isDomesticReward,
});

/**
 * The discount and its upper limit are the same amount, so a coupon of 500 takes off 500 and no
 * more. The duration is in milliseconds.
 */
const coupon = (amount: number): GameReward => ({
  type: 'COUPON',
  reward: amount,
  value: amount,
  couponDetails: {
    validDuration: 30 * DAY_MS,
    couponRedemption: { discountAmount: amount, maxDiscount: amount },
  },
});

/**
 * Worth nothing by itself: who wins the quiz gets a place in the draw, not coins or a coupon.
 */
const draw: GameReward = { type: 'LUCKY_DRAW', reward: 0, value: 0 };

/**
 * The answer counts from 1, not from 0: for the river in Paris it is 2, The Seine. Each question
 * brings 10 points, on which the winning score of the quizzes is based. Without a city picture the
 * imageUrl field is left out altogether.
 */
const ask = (question: string, options: string[], answer: number, cityPicture?: string): QuizQuestion => ({
  question,
  options,
  answer,
  score: 10,
  ...(cityPicture && { imageUrl: picture('city', cityPicture) }),
});

const questions = [
  ask('Which river runs through Paris?', ['The Rhine', 'The Seine', 'The Tiber'], 2, 'paris'),
  ask('How do you reach most islands of the Maldives?', ['By speedboat', 'By train', 'By bus'], 1),
  ask('What is spoken in Lucerne?', ['Italian', 'French', 'German'], 3),
  ask('When is it coolest in Dubai?', ['In July', 'In January', 'In September'], 2, 'dubai'),
];

/**
 * Six questions, while the quiz settings ask for four, so there are more here than one round
 * needs.
 */
const aboutAustralia = [
  ask('What is the capital of Australia?', ['Sydney', 'Canberra', 'Melbourne'], 2),
  ask('What is a young kangaroo called?', ['A joey', 'A cub', 'A calf'], 1),
  ask('From which city do boats leave for the reef?', ['Hobart', 'Adelaide', 'Cairns'], 3, 'cairns'),
  ask('Which city lies on Tasmania?', ['Hobart', 'Perth', 'Darwin'], 1, 'hobart'),
  ask('In which season is Christmas in Sydney?', ['Winter', 'Summer', 'Spring'], 2, 'sydney'),
  ask('What do koalas eat?', ['Bamboo', 'Grass', 'Eucalyptus'], 3),
];

const lost: GameOutcome = {
  title: 'So close!',
  subText: 'There is another game next week.',
  imageUrl: picture('beach', 'next-time'),
  imageProps: { width: 240, height: 160 },
  ctaText: 'See the offers',
  link: 'OfferCoupon',
  modalData: {},
};

/**
 * Has no button and no link, unlike the screen for those who lost, as there is nothing to do but
 * wait.
 */
const entered: GameOutcome = {
  title: 'You are in the draw',
  subText: 'We call the winner on the last evening.',
  imageUrl: picture('island', 'draw'),
  imageProps: { width: 240, height: 160 },
};

/** The games, keyed by id. Most run for two weeks, of which one has passed. */
export function campaignGames(clock: Clock): Record<string, GameConfig> {
  // Shared by the games and by the quiz inside them, so that both carry the same dates.
  const period = { gameStartDate: clock.day(-7), gameEndDate: clock.day(7) };
  // Puts the defaults first and the game's own values last, so about wins. That is how the monsoon
  // quiz gets dates that lie in the past and how some games replace the terms.
  const game = (gameType: GameConfig['gameType'], title: string, about: Partial<GameConfig>): GameConfig => ({
    gameType,
    title,
    imageUrl: picture('poster', title.toLowerCase().replaceAll(' ', '-')),
    termsAndCondition: `<p>${howToPlay[gameType] ?? ''}</p>${terms}`,
    shareMessage: `I have just won something in "${title}". Your turn!`,
    looserScreenData: lost,
    luckyDrawScreeData: entered,
    ...period,
    ...about,
  });
  // With 10 points a question, a final score of 20 means two right answers out of four, just as
  // the instructions promise.
  const quiz = (title: string, rewardsDetails: GameReward) => ({
    quiz: { title, finalScore: 20, noOfRandomQuestions: 4, ...period, rewardsDetails, questions },
  });
  // The limits add up from field to field, so a field's chance is its limit less the one before:
  // 0.3 for the first, 0.5 - 0.3 = 0.2 for the second. They have to rise and end at 1. Next time
  // has no reward, which makes it the losing field, with 0.1.
  const spin = (title: string) => ({
    spin: {
      title,
      gameEndDate: period.gameEndDate,
      options: [
        { label: '₹500 off', maxRangeOfProbability: 0.3, rewardsDetails: coupon(500) },
        { label: '200 coins', maxRangeOfProbability: 0.5, rewardsDetails: coins(200) },
        { label: 'Next time', maxRangeOfProbability: 0.6 },
        { label: '₹1,000 off', maxRangeOfProbability: 0.75, rewardsDetails: coupon(1000) },
        { label: '50 coins', maxRangeOfProbability: 0.92, rewardsDetails: coins(50, true) },
        { label: '₹2,000 off', maxRangeOfProbability: 1, rewardsDetails: coupon(2000) },
      ],
    },
  });

  // The keys are the game ids under which results are stored and leaderboards are asked for.
  // Renaming one cuts a game off from its results.
  return {
    'wheel-of-winds': game('SPIN', 'Wheel of winds', spin('Wheel of winds')),
    'coconut-catch': game('POP_UP', 'Coconut catch', {
      popUp: {
        title: 'Coconut catch',
        finalScore: 6,
        gameEndDate: period.gameEndDate,
        rewardsDetails: coins(150, true),
      },
    }),
    'know-your-way': game('QUIZ', 'Know your way', quiz('Know your way', coupon(1000))),
    'island-draw': game('LUCKY_DRAW', 'A week on an island', {
      ...quiz('A week on an island', draw),
      termsAndCondition: `<p>${howToPlay.LUCKY_DRAW}</p><ul><li>Everybody plays once.</li><li>The prize is a week in the Maldives for two.</li></ul>`,
    }),
    'coin-hunt': game('FIND_COIN', 'Hunt for coins', {
      gameDurationInMilliSec: 3 * 60_000,
      referralGame: true,
      termsAndConditionImagesurl: huntRules.map((rule) => ({
        type: 'IMAGE',
        imageUrl: picture('poster', rule),
        height: 240,
      })),
    }),
    // It is over: only its winner is left to see.
    'monsoon-quiz': game('QUIZ', 'Monsoon quiz', {
      gameStartDate: clock.day(-40),
      gameEndDate: clock.day(-26),
      winnerData: { name: 'Sunita Bose', content: 'won 500 coins and packs for Goa.' },
    }),
    'spring-wheel': game('SPIN', 'Spring wheel', spin('Spring wheel')),
    australia_tour_quiz_2: game('QUIZ', 'Travel quiz', {
      quiz: { ...quiz('Travel quiz', coins(0)).quiz, questions: aboutAustralia },
      termsAndCondition:
        '<p>Four questions about Australia, ten points each.</p><ul><li>Everybody plays once a day.</li><li>Your points count for the tournament.</li></ul>',
    }),
  };
}
