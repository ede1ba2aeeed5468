/*
 * Lays out one substage: a glyph in a tinted dot, next to it the title, body, e-mail address,
 * document list and notes, and below them the action buttons. Empty or missing texts are not
 * rendered, so they take no gap in the column. The row keeps no state and hands `onReport` on to
 * `VisaStageActions`, which calls it.
 */
import { isFilled } from '#/features/visa/isFilled';
import { recordVisaClick } from '#/features/visa/recordVisaClick';
import { InfoDot } from '#/features/visa/widgets/InfoDot';
import { openUrl } from '#/foundation/links/openUrl';
import type { VisaSubstage } from '#/stores/records/Visa';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { setRgbaAlpha } from '#/ui/common/utils/setRgbaAlpha';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_fifteenthColor } from '#/ui/tokens/colors';

import type { ReportDecision } from './VisaDecision';
import { VisaStageActions } from './VisaStageActions';
import { VisaStageBulletList } from './VisaStageBulletList';

/**
 * Adds what the record can't supply by itself. `VisaInfoCard` passes `color` after spreading the
 * substage, so a substage without a color of its own gets the card's.
 */
interface VisaInfoCardHeaderProps extends VisaSubstage {
  color: Color;
  onReport: ReportDecision;
}

/** One row of an open stage card. */
export function VisaInfoCardHeader({
  title,
  body,
  color,
  icon,
  email,
  listCheckBox,
  stageNotes,
  action,
  onReport,
}: VisaInfoCardHeaderProps) {
  // Reached only by pressing the address, which is rendered only when `email` is filled, so the
  // link is never built from `undefined`.
  function writeMail() {
    recordVisaClick('emailAoFromCard');
    openUrl(`mailto:${email}`);
  }

  // The outer gap of 12 parts the texts from the buttons, the inner one of 6 parts the texts from
  // each other.
  return (
    <Column gap={12} padding={16} borderTopWidth={1} borderColor="divider">
      <Row gap={12}>
        <InfoDot dotRadius={18} color={setRgbaAlpha(color, 0.2)}>
          <FontIcon name={icon} size={18} color={color} />
        </InfoDot>
        <Column flex={1} gap={6}>
          {title ? (
            <Text variant="captionStrong" color="textMuted">
              {title}
            </Text>
          ) : null}
          {body ? (
            <Text variant="body" color={CONSTANT_black1}>
              {body}
            </Text>
          ) : null}
          {email ? (
            <Touchable alignSelf="flex-start" maxWidth="100%" onPress={writeMail}>
              <Text variant="body" textDecorationLine="underline" color={CONSTANT_fifteenthColor}>
                {email}
              </Text>
            </Touchable>
          ) : null}
          <VisaStageBulletList list={listCheckBox} />
          {stageNotes ? (
            <Text variant="small" color="textMuted">
              {stageNotes}
            </Text>
          ) : null}
        </Column>
      </Row>
      {isFilled(action) && <VisaStageActions {...action} onReport={onReport} />}
    </Column>
  );
}
