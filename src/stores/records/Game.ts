export interface GameReward {
  readonly type: 'COUPON' | 'LOYALTY_POINT' | 'LUCKY_DRAW';
  /** Both are the number of coins, or what is shown as won. */
  readonly reward: number;
  readonly value: number;
  /** Coins for trips at home, not abroad. */
  readonly isDomesticReward?: boolean;
  /** What a coupon is created with. */
  readonly couponDetails?: {
    /** In milliseconds. */
    readonly validDuration: number;
    readonly couponRedemption: { readonly discountAmount: number; readonly maxDiscount: number };
    readonly [other: string]: unknown;
  };
}

/** What is shown when a game ends without a prize at once. */
export interface GameOutcome {
  readonly title?: string;
  readonly subText?: string;
  readonly imageUrl?: string;
  readonly imageProps?: { readonly width: number; readonly height: number };
  /** The URL of an animation. */
  readonly jsonUrl?: string;
  readonly ctaText?: string;
  readonly link?: string;
  readonly modalData?: object;
}

export interface QuizQuestion {
  readonly question: string;
  readonly options: readonly string[];
  /** Position of the right option, from 1. */
  readonly answer: number;
  readonly score: number;
  readonly imageUrl?: string;
}

/** A game of a campaign. It has the settings that its type needs. Times are milliseconds. */
export interface GameConfig {
  readonly gameType: 'SPIN' | 'QUIZ' | 'POP_UP' | 'LUCKY_DRAW' | 'FIND_COIN';
  readonly title?: string;
  readonly imageUrl?: string;
  /** HTML. */
  readonly termsAndCondition?: string;
  readonly shareMessage?: string;
  readonly gameStartDate?: number;
  readonly gameEndDate?: number;
  readonly winnerData?: { readonly name: string; readonly content: string };
  readonly looserScreenData?: GameOutcome;
  readonly luckyDrawScreeData?: GameOutcome;

  readonly spin?: {
    readonly title?: string;
    readonly gameEndDate?: number;
    readonly options: readonly {
      readonly label: string;
      /** Upper end of its share of the wheel, which goes from 0 to 1. */
      readonly maxRangeOfProbability: number;
      readonly rewardsDetails?: GameReward;
    }[];
  };
  readonly popUp?: {
    readonly title: string;
    readonly finalScore: number;
    readonly gameEndDate?: number;
    readonly rewardsDetails: GameReward;
  };
  readonly quiz?: {
    readonly title: string;
    readonly finalScore: number;
    readonly noOfRandomQuestions?: number;
    readonly gameStartDate?: number;
    readonly gameEndDate?: number;
    readonly rewardsDetails: GameReward;
    readonly questions: readonly QuizQuestion[];
  };

  /** The hunt for coins. */
  readonly gameDurationInMilliSec?: number;
  readonly referralGame?: boolean;
  readonly leadGenLottieUrl?: string;
  readonly termsAndConditionImgUrl?: string;
  readonly termsAndConditionImagesurl?: readonly { type: string; imageUrl?: string; height?: number }[];
  readonly leaderBoardImgUrl?: string;
}
