/*
 * Lists instalments in one card, with a divider between them. A row that can be paid has two
 * links, one for net banking and one for credit card, and both end in that row's own `onPay`. An
 * expired row is a single button that calls `onCallSupport`. The card holds no state: texts come
 * in already formatted, and `Terms` lays them out the same way for both kinds of row.
 */
import type { ReactNode } from 'react';

import { PaymentInfoText } from '#/features/payments/summary/PaymentInfoText';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Each } from '#/ui/common/errors/Each';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_darkGradientAlpha, CONSTANT_ninthColor, CONSTANT_thirdColor } from '#/ui/tokens/colors';

export interface InstallmentRow {
  installmentText: string;
  amount: string;
  dueBy: string;
  /** An expired instalment leads to support, and has no payment links. */
  isExpired?: boolean;
  /**
   * True asks for the credit card page, false for the net banking one.
   */
  onPay: (isCreditCard: boolean) => void;
}

interface InstallmentPaymentsCardProps {
  payments: readonly InstallmentRow[];
  onCallSupport: () => void;
}

/**
 * Built once when the module loads, as it does not depend on props.
 */
const SHADOW = `0 1px 6px ${CONSTANT_darkGradientAlpha(0.16)}`;

export function InstallmentPaymentsCard({ payments, onCallSupport }: InstallmentPaymentsCardProps) {
  // The divider is a top border on each row but the first, so three rows get two lines. The links'
  // negative margin moves them 12 up into the 16 of padding below `Terms`, which leaves a gap of
  // 4.
  return (
    <Column paddingHorizontal={16} borderRadius={8} backgroundColor="surface" style={{ boxShadow: SHADOW }}>
      <Each of={payments}>
        {(payment, index) => (
          <Box borderTopWidth={index > 0 ? 1 : 0} borderColor="divider">
            {payment.isExpired ? (
              <Touchable onPress={onCallSupport}>
                <Terms {...payment} />
              </Touchable>
            ) : (
              <>
                <Terms {...payment} />
                <Row alignItems="center" gap={8} marginTop={-12} marginBottom={4}>
                  <PayTextLink onPress={() => payment.onPay(false)}>Pay through Net Banking</PayTextLink>
                  <Box width={1} height={16} backgroundColor="outline" />
                  <PayTextLink onPress={() => payment.onPay(true)}>
                    Pay through Credit Card
                    <Text variant="smallStrong" color="danger">
                      *
                    </Text>
                  </PayTextLink>
                </Row>
              </>
            )}
          </Box>
        )}
      </Each>
    </Column>
  );
}

/**
 * For an expired row the due date gives way to "Call Support", and the title and that text change
 * colour. The pattern ignores case and matches anywhere, so an amount such as "INR 5,000" turns
 * `showCurrencyInfoSymbol` on, while "USD 500" does not.
 */
function Terms({ installmentText, amount, dueBy, isExpired }: InstallmentRow) {
  return (
    <Row paddingVertical={16}>
      <Box flex={1}>
        <PaymentInfoText
          title={installmentText}
          text={amount}
          titleColor={isExpired ? CONSTANT_thirdColor : 'textMuted'}
          textColor="textPrimary"
          showCurrencyInfoSymbol={/inr/i.test(amount)}
        />
      </Box>
      <Box width={104}>
        <PaymentInfoText
          title={isExpired ? 'Expired' : 'Due'}
          text={isExpired ? 'Call Support' : dueBy}
          titleColor="textMuted"
          textColor={isExpired ? CONSTANT_ninthColor : 'textPrimary'}
        />
      </Box>
    </Row>
  );
}

/**
 * Equal `flex` gives both links half the row, and the minimum height keeps a small text easy to
 * hit. `children` is a node rather than a string because the credit card label nests a red
 * asterisk, which the schedule's footnote explains.
 */
function PayTextLink({ onPress, children }: { onPress: () => void; children: ReactNode }) {
  return (
    <Touchable role="link" flex={1} justifyContent="center" minHeight={44} onPress={onPress}>
      <Text variant="smallStrong" color={CONSTANT_ninthColor}>
        {children}
      </Text>
    </Touchable>
  );
}
