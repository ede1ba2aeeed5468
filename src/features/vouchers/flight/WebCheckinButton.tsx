/*
 * Offers a flight's web check-in page as a button with a note below. The time is checked on the
 * press, not while drawing: too early a press puts a notice in the info store, any later one opens
 * the address.
 */
import { OutlinedButton } from '#/features/vouchers/frame/OutlinedButton';
import { CONSTANT_voucherText } from '#/foundation/constants/uiTexts';
import { openUrl } from '#/foundation/links/openUrl';
import { logError } from '#/foundation/logging/logError';
import { rootStore } from '#/stores/rootStore';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_shade1 } from '#/ui/tokens/colors';

const HOUR_MS = 60 * 60 * 1000;
const OPENS_HOURS_BEFORE = 48;

export function WebCheckinButton({ webCheckInUrl }: { webCheckInUrl?: string }) {
  // Without an address there is neither button nor note.
  if (!webCheckInUrl) return null;

  const open = () => {
    // Cut to whole hours: 48 h 59 min left gives 48, which isn't above the limit, so the page
    // opens. After the first day has begun the number is zero or negative and still passes.
    const hoursLeft = Math.trunc((rootStore.itineraries.firstDay.getTime() - Date.now()) / HOUR_MS);
    if (hoursLeft > OPENS_HOURS_BEFORE) {
      const { webCheckinUnavailableHeader: title, webCheckinUnavailableText: message } = CONSTANT_voucherText;
      rootStore.infoStore.setInfo({ title, message });
      return;
    }
    openUrl(webCheckInUrl, undefined, () =>
      logError(`Unable to launch custom tab for web checkin! - ${webCheckInUrl}`),
    );
  };

  return (
    <Column gap={8} marginBottom={8}>
      <Row>
        <OutlinedButton text="Web Checkin" action={open} />
      </Row>
      <Text variant="caption" color={CONSTANT_shade1}>
        <Text variant="semiBold" color={CONSTANT_shade1}>
          {'Note: '}
        </Text>
        {CONSTANT_voucherText.webCheckinInfoText}
      </Text>
    </Column>
  );
}
