import type { ReactNode } from 'react';

import type { Color } from '#/ui/primitives/StyleProps';
import { Screen } from '#/ui/screen/Screen';

import { TravelProfileHeaderLink } from './TravelProfileHeaderLink';

interface QuestionPageProps {
  onSkip: () => void;
  /** Left out for the first question, which has no "Back". */
  onBack?: () => void;
  backgroundColor?: Color;
  children: ReactNode;
}

/** A screen with one of the first questions. Each can be skipped. */
export function QuestionPage({ onSkip, onBack, backgroundColor, children }: QuestionPageProps) {
  return (
    <Screen backgroundColor={backgroundColor}>
      <TravelProfileHeaderLink
        leftLinkText={onBack && 'Back'}
        clickLeftLink={onBack}
        rightLinkText="Skip"
        clickRightLink={onSkip}
      />
      {children}
    </Screen>
  );
}
