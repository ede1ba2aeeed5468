/*
 * Shows the payments already made: a picture, a greeting that links to the GST receipt if there is
 * one, a card per payment and the tax card. The data arrives ready-made in `summary`, so nothing
 * is worked out here beyond which parts to show. `Greeting` reads the user's name from the store
 * itself, which keeps the tab free of store access. Pulling down calls `reload`, and `isLoading`
 * drives both the refresh indicator and the choice of parts.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { MirroredIcon } from '#/features/payments/summary/MirroredIcon';
import type { PaymentsTabProps } from '#/features/payments/summary/PaymentsTabProps';
import { TcsCard } from '#/features/payments/summary/TcsCard';
import { CONSTANT_paymentText } from '#/foundation/constants/uiTexts';
import { openUrl } from '#/foundation/links/openUrl';
import { toDisplayCase } from '#/foundation/utils/toDisplayCase';
import { Picture } from '#/platform/media/Picture';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Each } from '#/ui/common/errors/Each';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { RefreshScrollView } from '#/ui/common/loaders/RefreshScrollView';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_ninthColor } from '#/ui/tokens/colors';
import { CONSTANT_paymentCompleteIllus } from '#/ui/tokens/images';

import { CompletedPaymentCard } from './CompletedPaymentCard';

const { gstInvoiceText, gstInvoiceDownloadText, paymentSummaryText, noPaymentsText } = CONSTANT_paymentText;

export function CompletedPaymentsTab({ summary, isLoading, reload }: PaymentsTabProps) {
  const { history, gstReceipt, isCredPayment, tcsPaid } = summary;
  // Together with `isLoading` this gives three states. With payments, the greeting, cards and tax
  // card show even during a refresh. With none while loading, only the picture shows, so the empty
  // message does not flash up before the reply. With none after loading, the tax card and the
  // empty message show.
  const hasPayments = history.length > 0;
  return (
    <RefreshScrollView refreshing={isLoading} onRefresh={reload} contentContainerStyle={styles.content}>
      <Picture
        source={CONSTANT_paymentCompleteIllus}
        contentFit="contain"
        accessibilityLabel=""
        style={styles.picture}
      />
      {hasPayments && <Greeting gstReceipt={gstReceipt} />}
      <Each of={history}>
        {(payment) => <CompletedPaymentCard {...payment} isCredPayment={isCredPayment} />}
      </Each>
      {(hasPayments || !isLoading) && <TcsCard tcsDetails={tcsPaid} />}
      {!hasPayments && !isLoading && <EmptyState text={noPaymentsText} />}
    </RefreshScrollView>
  );
}

/**
 * Wrapped in `observer` so that the greeting renders again when the name in the user store
 * changes.
 */
const Greeting = observer(function Greeting({ gstReceipt }: { gstReceipt: string | undefined }) {
  const { userDetails, userDisplayDetails } = rootStore.userStore;
  // `||` rather than `??` makes an empty name fall through to the next source too; the last
  // fallback keeps the argument a string.
  const name = toDisplayCase(userDetails.name || userDisplayDetails.name || '');
  return (
    <Column alignItems="center">
      <Text variant="body" textAlign="center" color="textSecondary">
        {gstReceipt ? gstInvoiceText(name) : paymentSummaryText(name)}
      </Text>
      {gstReceipt ? (
        <Touchable
          role="link"
          flexDirection="row"
          alignItems="center"
          gap={4}
          minHeight={44}
          onPress={() => openUrl(gstReceipt)}
        >
          <Text variant="bodyStrong" color={CONSTANT_ninthColor}>
            {gstInvoiceDownloadText}
          </Text>
          <MirroredIcon color={CONSTANT_ninthColor} />
        </Touchable>
      ) : null}
    </Column>
  );
});

const styles = StyleSheet.create({
  content: { gap: 16, padding: 24 },
  picture: { alignSelf: 'center', width: 200, height: 140 },
});
