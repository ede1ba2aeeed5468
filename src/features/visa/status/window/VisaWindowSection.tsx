/*
 * Shows what a traveller can know before applying: the on-arrival notice or the countdown to the
 * window, the coming stages, the documents and the visa type. Each part depends on its own piece
 * of the record and drops out when that is missing. The first two parts sit in a `WidgetBoundary`
 * each. Presses are recorded here and then passed on to the parent's callbacks.
 */
import dayjs from 'dayjs';

import { isFilled } from '#/features/visa/isFilled';
import { recordVisaClick } from '#/features/visa/recordVisaClick';
import { VisaClickableTile } from '#/features/visa/widgets/VisaClickableTile';
import { CONSTANT_onArrivalVisaType } from '#/foundation/constants/appConstants';
import { readRecords } from '#/foundation/utils/readRecords';
import type { VisaDetails } from '#/stores/records/Visa';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { Column } from '#/ui/primitives/Column';
import { CONSTANT_fifteenthColor } from '#/ui/tokens/colors';
import { CONSTANT_visaDateFormat } from '#/ui/tokens/dateFormats';
import { CONSTANT_documentIcon } from '#/ui/tokens/glyphNames';

import { countDownToWindow } from './countDownToWindow';
import { VisaOnArrivalWidget } from './VisaOnArrivalWidget';
import { VisaStagesCard } from './VisaStagesCard';
import { VisaTypeCard } from './VisaTypeCard';
import { VisaWindowStatus } from './VisaWindowStatus';

interface VisaWindowSectionProps {
  visa: Partial<VisaDetails>;
  onOpenChecklist: () => void;
  /** Absent for a visa without help. */
  onOpenHelp?: () => void;
}

/** A visa that can't be applied for yet, or that is issued on arrival. */
export function VisaWindowSection({ visa, onOpenChecklist, onOpenHelp }: VisaWindowSectionProps) {
  // The record arrives as a `Partial`, so both can be undefined. Inside this function `window` is
  // the application window and hides the global of that name.
  const { visaWindowDetails: window, visaDocsMetaDetails: documents } = visa;
  // Here the body of a stage serves as its date, unlike in `VisaInfoCard`, where it is a line
  // below the title.
  const stages = readRecords(visa.visaStageDetails).map(({ title, body }) => ({
    stageText: title,
    dateText: body,
  }));
  // The tile needs only the document details, while the checklist behind it needs entries as well.
  // Without them the tile stays as plain information, with its action hidden.
  const hasChecklist = isFilled(documents?.docsCheckList);

  // On arrival is tested before the opening time, so such a visa gets no countdown even if it has
  // a time. Any other visa needs a time; when that is missing or 0, nothing is shown in its place.
  return (
    <Column gap={16} paddingHorizontal={24} paddingTop={16} paddingBottom={24}>
      <WidgetBoundary data={window}>
        {isFilled(window) &&
          (visa.visaType === CONSTANT_onArrivalVisaType ? (
            <VisaOnArrivalWidget title={window.title} info={window.body} />
          ) : window.windowOpenTime ? (
            <VisaWindowStatus
              dateText={dayjs(window.windowOpenTime).format(CONSTANT_visaDateFormat)}
              {...countDownToWindow(window)}
            />
          ) : null)}
      </WidgetBoundary>
      <WidgetBoundary data={visa}>{stages.length > 0 && <VisaStagesCard stages={stages} />}</WidgetBoundary>
      {isFilled(documents) && (
        <VisaClickableTile
          tileIcon={CONSTANT_documentIcon}
          title={documents.title}
          infoText={documents.body}
          titleColor={CONSTANT_fifteenthColor}
          hideAction={!hasChecklist}
          onPress={() => {
            // Recorded before the check, so presses on a tile without a checklist count too.
            recordVisaClick('docsChecklistWidget');
            if (hasChecklist) onOpenChecklist();
          }}
        />
      )}
      {onOpenHelp && (
        <VisaTypeCard
          label="Visa Type"
          visaType={visa.visaStr}
          shortText={visa.visaIntroStr}
          onPress={() => {
            recordVisaClick('visaHelpWidget');
            onOpenHelp();
          }}
        />
      )}
    </Column>
  );
}
