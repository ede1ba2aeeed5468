/*
 * Offers up to three buttons for a substage, each only if the record fills its entry. Granted and
 * Rejected go through one shared `useSubmit`, which passes the decision and that entry's `url` to
 * `onReport`. Expedite reports nothing and just opens its link.
 */
import { isFilled } from '#/features/visa/isFilled';
import { recordVisaClick } from '#/features/visa/recordVisaClick';
import { useSubmit } from '#/foundation/api/useSubmit';
import { openUrl } from '#/foundation/links/openUrl';
import { Picture } from '#/platform/media/Picture';
import type { VisaSubstage } from '#/stores/records/Visa';
import { Button } from '#/ui/primitives/Button';
import { Row } from '#/ui/primitives/Row';
import { CONSTANT_black1, CONSTANT_seventeenthColor } from '#/ui/tokens/colors';
import { CONSTANT_thumbsDownIllus, CONSTANT_thumbsUpIllus } from '#/ui/tokens/images';

import type { ReportDecision } from './VisaDecision';

type VisaStageActionsProps = NonNullable<VisaSubstage['action']> & { onReport: ReportDecision };

/**
 * Buttons grow to fill the row and wrap when it is too narrow. Three of them need 3 × 104 plus two
 * gaps of 8, that is 328; with less, the last one moves to a line of its own.
 */
const share = { flexGrow: 1, flexBasis: 104, paddingHorizontal: 8 };

/** The buttons of a stage's row. */
export function VisaStageActions({ granted, rejected, expedite, onReport }: VisaStageActionsProps) {
  // Both decisions share this one flag, so while either is being reported neither button can be
  // pressed, and the two can't be sent side by side.
  const [report, isReporting] = useSubmit(onReport);
  return (
    <Row flexWrap="wrap" gap={8}>
      {isFilled(granted) && (
        <VisaActionButton
          image={CONSTANT_thumbsUpIllus}
          cta="Granted"
          disabled={isReporting}
          onPress={() => void report('visaGranted', granted.url)}
        />
      )}
      {isFilled(rejected) && (
        <VisaActionButton
          image={CONSTANT_thumbsDownIllus}
          cta="Rejected"
          disabled={isReporting}
          onPress={() => void report('visaRejected', rejected.url)}
        />
      )}
      {isFilled(expedite) && (
        <Button
          {...share}
          text="Expedite"
          backgroundColor={CONSTANT_seventeenthColor}
          onPress={() => {
            // Recorded even when there is no link to open.
            recordVisaClick('visaExpedite');
            if (expedite.link) openUrl(expedite.link);
          }}
        />
      )}
    </Row>
  );
}

interface VisaActionButtonProps {
  image: number;
  cta: string;
  disabled: boolean;
  onPress: () => void;
}

/**
 * `press` gathers `disabled` and `onPress` and hands them to the button unchanged. The picture
 * gets an empty label because the button's text already says what it does.
 */
function VisaActionButton({ image, cta, ...press }: VisaActionButtonProps) {
  return (
    <Button
      {...share}
      text={cta}
      icon={
        <Picture
          source={image}
          contentFit="contain"
          accessibilityLabel=""
          style={{ width: 18, height: 18 }}
        />
      }
      backgroundColor={CONSTANT_black1}
      {...press}
    />
  );
}
