/*
 * Draws one stage as a card that folds. The title stays visible in both states, while the
 * substages and the footer are mounted only when the card is open. The open state lives here and
 * is read from `stage` once, at mount, so a parent that wants a changed `active` to show has to
 * remount the card, as `VisaStageSection` does with its key.
 */
import { useState } from 'react';
import { LayoutAnimation } from 'react-native';

import { isFilled } from '#/features/visa/isFilled';
import { recordVisaClick } from '#/features/visa/recordVisaClick';
import { visaCard } from '#/features/visa/widgets/visaCard';
import type { VisaStage } from '#/stores/records/Visa';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Each } from '#/ui/common/errors/Each';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_shade3 } from '#/ui/tokens/colors';

import type { ReportDecision } from './VisaDecision';
import { VisaInfoCardFooter } from './VisaInfoCardFooter';
import { VisaInfoCardHeader } from './VisaInfoCardHeader';
import { VisaInfoCardTitle } from './VisaInfoCardTitle';

/** One stage. The active one starts open; from then on it stays as the traveller leaves it. */
export function VisaInfoCard({ stage, onReport }: { stage: VisaStage; onReport: ReportDecision }) {
  const { title, body, substages, footer } = stage;
  const [isExpanded, setIsExpanded] = useState(Boolean(stage.active));
  const isDisabled = stage.stage === 'NOT_STARTED';
  // `||` makes an empty string fall back as well. Substages and footer in turn fall back to this
  // color when they bring none.
  const color = stage.color || CONSTANT_shade3;

  function toggle() {
    recordVisaClick('toggleVisaCard');
    // The click is recorded by now, so a press on a locked card counts too. A stage that is active
    // but not started opens at mount and can't be closed.
    if (isDisabled) return;
    // Has to run before the state changes, because it animates the next layout only.
    LayoutAnimation.easeInEaseOut();
    setIsExpanded(!isExpanded);
  }

  return (
    // The whole card takes a press, but for screen readers only its title does, so that they read the rows.
    <Touchable {...visaCard} role="none" accessible={false} tabIndex={-1} activeOpacity={1} onPress={toggle}>
      <Touchable aria-expanded={isExpanded} activeOpacity={1} onPress={toggle}>
        <VisaInfoCardTitle
          title={title}
          body={body}
          color={color}
          isDisabled={isDisabled}
          isExpanded={isExpanded}
        />
      </Touchable>
      {isExpanded && (
        <>
          <Each of={substages}>
            {(substage) => (
              <VisaInfoCardHeader {...substage} color={substage.color || color} onReport={onReport} />
            )}
          </Each>
          {!isDisabled && isFilled(footer) ? (
            <VisaInfoCardFooter {...footer} color={footer.color || color} />
          ) : (
            <Box height={8} />
          )}
        </>
      )}
    </Touchable>
  );
}
