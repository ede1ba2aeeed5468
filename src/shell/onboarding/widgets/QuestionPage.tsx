import type { ReactNode } from 'react';

import type { Color } from '#/ui/primitives/StyleProps';
import { Screen } from '#/ui/screen/Screen';

import { TravelProfileHeaderLink } from './TravelProfileHeaderLink';

interface QuestionPageProps {
  onSkip: () => void;
  /** The first question has none. */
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
