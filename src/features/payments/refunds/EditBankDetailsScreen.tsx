import { useRef, useState } from 'react';
import type { TextInput as NativeTextInput } from 'react-native';

import { saveBankDetails } from '#/features/payments/requests';
import { useSubmit } from '#/foundation/api/useSubmit';
import { SCREEN_BANK_DETAILS } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { untilFocused } from '#/foundation/navigation/untilFocused';
import { isDeepEqual } from '#/foundation/utils/isDeepEqual';
import { rootStore } from '#/stores/rootStore';
import { Header } from '#/ui/common/headers/Header';
import { FullScreenLoader } from '#/ui/common/loaders/FullScreenLoader';
import { useConfirmedBack } from '#/ui/navigation/useConfirmedBack';
import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { TextInput } from '#/ui/primitives/TextInput';
import { Screen } from '#/ui/screen/Screen';

import { NO_BANK_DETAILS, type BankDetails } from './BankDetails';
import { RefundField } from './RefundField';
import { RefundPage } from './RefundPage';
import { toastTryLater } from './toastTryLater';

type Field = keyof BankDetails;

const REQUIRED: readonly Field[] = ['accNumber', 'accName', 'ifscCode', 'accountType'];

const ACCOUNT_TYPES = [
  { label: 'Savings', value: 'SAVINGS' },
  { label: 'Current', value: 'CURRENT' },
];

export function EditBankDetailsScreen({ navigation, route }: ScreenProps<'EditBankDetailsScreen'>) {
  const [details, setDetails] = useState({ ...NO_BANK_DETAILS, ...route.params });
  const [saved, setSaved] = useState(details);
  const [missing, setMissing] = useState<readonly Field[]>([]);
  const remarksInput = useRef<NativeTextInput>(null);

  const isBlank = (name: Field) => !details[name].trim();

  const [save, isSaving] = useSubmit(async () => {
    const empty = REQUIRED.filter(isBlank);
    setMissing(empty);
    if (empty.length > 0) return;
    try {
      await saveBankDetails(rootStore.itineraries.selectedItineraryId, details);
    } catch (error) {
      toastTryLater();
      throw error;
    }
    setSaved(details);
    await untilFocused(navigation);
    navigation.navigate(SCREEN_BANK_DETAILS, details);
  });

  const goBack = useConfirmedBack(!isDeepEqual(details, saved), 'journalTitleCreation', navigation);

  const edit = (name: Field) => (value: string) => setDetails((before) => ({ ...before, [name]: value }));
  const field = (name: Field) => ({
    value: details[name],
    error: missing.includes(name) && isBlank(name),
    onChangeText: edit(name),
  });

  return (
    <Screen avoidKeyboard header={<Header title="Enter Bank details" leftAction={goBack} />}>
      <RefundPage>
        <RefundField label="Account Number" autoCorrect={false} {...field('accNumber')} />
        <RefundField label="Account Name" autoCapitalize="words" {...field('accName')} />
        <RefundField
          label="IFSC Code"
          autoCapitalize="characters"
          autoCorrect={false}
          {...field('ifscCode')}
        />
        <RefundField label="Account Type" options={ACCOUNT_TYPES} {...field('accountType')} />
        <Column paddingHorizontal={16} borderWidth={1} borderRadius={8} borderColor="outline">
          <Text
            aria-hidden
            variant="caption"
            paddingTop={8}
            color="textMuted"
            onPress={() => remarksInput.current?.focus()}
          >
            Remarks
          </Text>
          <TextInput
            ref={remarksInput}
            aria-label="Remarks"
            multiline
            value={details.remarks}
            height={100}
            paddingHorizontal={0}
            paddingVertical={4}
            outlineWidth={0}
            textAlignVertical="top"
            fontSize={15}
            color="textPrimary"
            onChangeText={edit('remarks')}
          />
        </Column>
        <Box padding={12} borderRadius={8} backgroundColor="brandTint">
          <Text color="textSecondary">
            {'Your refund will be processed '}
            <Text variant="semiBold" color="textPrimary">
              15-21 days
            </Text>
            {' working days from the date of your return'}
          </Text>
        </Box>
        <Button
          text="Save"
          width="100%"
          height={48}
          loading={isSaving}
          loadingText="Loading..."
          onPress={() => void save()}
        />
      </RefundPage>
      <FullScreenLoader isVisible={isSaving} nativeLoader />
    </Screen>
  );
}
