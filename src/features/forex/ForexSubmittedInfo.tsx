import { CONSTANT_forexText } from '#/foundation/constants/uiTexts';
import { toDisplayCase } from '#/foundation/utils/toDisplayCase';
import type { ForexRequest } from '#/stores/records/Forex';
import { NameValueRows } from '#/ui/common/lists/NameValueRows';
import { SectionHeader } from '#/ui/common/lists/SectionHeader';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2, CONSTANT_seventhColor } from '#/ui/tokens/colors';

interface ForexSubmittedInfoProps {
  opportunityId: string;
  submittedData: Partial<ForexRequest>;
}

export function ForexSubmittedInfo({ opportunityId, submittedData }: ForexSubmittedInfoProps) {
  const { name, email, mobileNumber, forexType, requiredCurrency, amount } = submittedData;
  return (
    <>
      <SectionHeader sectionName="Information Sent" />
      <NameValueRows
        sections={[
          { name: 'Name', value: name },
          { name: 'Email', value: email },
          { name: 'Mobile', value: mobileNumber },
          { name: 'Product', value: toDisplayCase(forexType ?? '') },
          { name: 'Amount', value: requiredCurrency && amount ? `${requiredCurrency} ${amount}` : '' },
        ]}
      />
      <Text variant="body" marginVertical={24} color={CONSTANT_black2}>
        {CONSTANT_forexText.forexSubmittedText}
      </Text>
      <Text variant="body" color={CONSTANT_black2}>
        {CONSTANT_forexText.requestIdInfoText}
      </Text>
      <Text selectable variant="title" marginTop={4} color={CONSTANT_seventhColor}>
        {opportunityId}
      </Text>
    </>
  );
}
