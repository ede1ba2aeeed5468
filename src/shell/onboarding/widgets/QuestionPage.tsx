import type { ReactNode } from 'react';

import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';
import type { Color } from '#/ui/primitives/StyleProps';

import { TravelProfileHeaderLink } from './TravelProfileHeaderLink';

interface QuestionPageProps {
  onSkip: () => void;
  /** The first question has none. */
  onBack?: () => void;
  backgroundColor?: Color;
  children: ReactNode;
}

/** A screen with one of the first questions. Each can be skipped. */
export function QuestionPage({
  onSkip,
  onBack,
  backgroundColor = 'neutral001',
  children,
}: QuestionPageProps) {
  const { top, bottom } = useEdgeInsets();
  return (
    <Box flex={1} paddingTop={top} paddingBottom={bottom} backgroundColor={backgroundColor}>
      <TravelProfileHeaderLink
        leftLinkText={onBack && 'Back'}
        clickLeftLink={onBack}
        rightLinkText="Skip"
        clickRightLink={onSkip}
      />
      {children}
    </Box>
  );
}
