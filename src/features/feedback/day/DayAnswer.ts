/** What the traveller says about the day, or about one of its activities. */
export interface DayAnswer {
  /** Undefined while neither thumb is chosen. */
  isLiked?: boolean;
  comment: string;
}

export interface DayAnswerProps {
  answer: DayAnswer;
  /** Outlines in red what the answer still lacks. */
  marksMissing: boolean;
  onChange: (answer: DayAnswer) => void;
}
