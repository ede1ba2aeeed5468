/*
 * Shows the way of an application as a column of stage cards joined by dashed lines, with a button
 * for the document checklist on top when the visa has documents. It holds no state: opening the
 * checklist and reporting a decision are left to the callbacks of the parent. What it does decide
 * is when a card starts afresh, through the key built from `active`.
 */
import Svg, { Line } from 'react-native-svg';

import { isFilled } from '#/features/visa/isFilled';
import { recordVisaClick } from '#/features/visa/recordVisaClick';
import { DocumentChecklistButton } from '#/features/visa/widgets/DocumentChecklistButton';
import type { VisaDetails } from '#/stores/records/Visa';
import { Each } from '#/ui/common/errors/Each';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_shade4 } from '#/ui/tokens/colors';
import { CONSTANT_documentIcon } from '#/ui/tokens/glyphNames';

import type { ReportDecision } from './VisaDecision';
import { VisaInfoCard } from './VisaInfoCard';

interface VisaStageSectionProps {
  visa: Partial<VisaDetails>;
  onOpenChecklist: () => void;
  onReport: ReportDecision;
}

/** A visa that is being applied for, stage by stage. */
export function VisaStageSection({ visa, onOpenChecklist, onReport }: VisaStageSectionProps) {
  return (
    <>
      {isFilled(visa.visaDocsMetaDetails) && (
        <DocumentChecklistButton
          title={visa.visaDocsMetaDetails.title}
          icon={CONSTANT_documentIcon}
          onPress={() => {
            recordVisaClick('docsChecklistHeader');
            onOpenChecklist();
          }}
        />
      )}
      <Box padding={24} paddingBottom={96}>
        <Each of={visa.visaStageDetails}>
          {(stage, index) => (
            <>
              {index > 0 && <DashedLine />}
              {/* When the visa moves on, the old stage folds and the new one opens. */}
              <VisaInfoCard key={String(stage.active)} stage={stage} onReport={onReport} />
            </>
          )}
        </Each>
      </Box>
    </>
  );
}

/**
 * Drawn before every stage but the first, so three stages get two lines. The x of 0.5 centres the
 * stroke in a canvas 1 wide, where at 0 half of it would be cut off. Dashes of 4 with gaps of 2
 * fit four times into the height of 24.
 */
function DashedLine() {
  return (
    <Svg width={1} height={24} style={{ marginLeft: 40 }}>
      <Line x1={0.5} x2={0.5} y1={0} y2={24} stroke={CONSTANT_shade4} strokeDasharray={[4, 2]} />
    </Svg>
  );
}
