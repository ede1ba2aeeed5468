/*
 * Lists a visa's documents by category for one marital status and one type of employment. The visa
 * comes from the store by the route's id, and the choices made here are laid over the loaded ones
 * to form a single applicant. That applicant picks the sections and also goes to each item, which
 * passes it on when it is toggled. A new choice in a drop-down therefore rerenders the whole list
 * for the new applicant.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { SectionList } from 'react-native';

import { isFilled } from '#/features/visa/isFilled';
import { DocumentChecklistButton } from '#/features/visa/widgets/DocumentChecklistButton';
import { VisaLoader } from '#/features/visa/widgets/VisaLoader';
import { SCREEN_VISA_DOCUMENT_ACTION_SHEET } from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { readRecords } from '#/foundation/utils/readRecords';
import { rootStore } from '#/stores/rootStore';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { SimpleHeader } from '#/ui/common/headers/SimpleHeader';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { Screen } from '#/ui/screen/Screen';
import { CONSTANT_fourteenthColor } from '#/ui/tokens/colors';

import { VisaDocsChecklistItem } from './VisaDocsChecklistItem';
import { VisaDropDown } from './VisaDropDown';

/** The documents that a visa needs of somebody like the traveller, as its status screen has last loaded them. */
export const VisaDocsChecklistScreen = observer(function VisaDocsChecklistScreen({
  navigation,
  route,
}: ScreenProps<'VisaDocsChecklist'>) {
  const { visaStore } = rootStore;
  const visaId = route.params?.visaId ?? '';
  const visa = visaStore.getVisaDetails(visaId);
  const { visaStr, visaDocsMetaDetails: documents } = visa;
  // Undefined means that nothing has been picked here yet, so a loaded value can still show
  // through, even one that arrives later. Once picked, the local value wins until the screen
  // unmounts.
  const [chosenStatus, changeMaritalStatus] = useState<string>();
  const [chosenEmployment, changeEmploymentType] = useState<string>();

  const header = (
    <SimpleHeader
      title={visaStr ? `Document Checklist - ${visaStr}` : 'Document Checklist'}
      navigation={navigation}
    />
  );
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on every render. The loader gets the same header, so the title and the way back are there
  // while the visa is missing.
  if (!isFilled(visa)) return <VisaLoader visaId={visaId} header={header} />;

  // The first value that is neither null nor undefined wins. With "A" picked and "B" loaded the
  // applicant has "A", with nothing picked it has "B", and with neither it has an empty string.
  const applicant = {
    visaId,
    maritalStatus: chosenStatus ?? documents?.selectedMaritialStatus ?? '',
    employmentType: chosenEmployment ?? documents?.selectedEmploymentType ?? '',
  };
  // SectionList looks for a section's rows under `data`, so `items` is renamed on the way. The
  // sections follow the key order of the store's result: integer-like keys ascending, then the
  // others as they were inserted.
  const sections = readRecords(Object.values(visaStore.getChecklistItemsBySelectedOptions(applicant))).map(
    ({ categoryText, items }) => ({ categoryText, data: readRecords(items) }),
  );
  const mustKnows = visaStore.getDocumentMustKnowsByVisaId(visaId);
  // The title labels the button and the body fills the sheet that it opens, so with either one
  // missing there is no button. The screen's background colour follows the same flag.
  const hasMustKnows = Boolean(mustKnows.title && mustKnows.body);

  // The list gets this as an element, not as a component defined in here. A component made anew on
  // each render would have a new type each time, so the drop-downs would remount and forget that
  // they are open.
  const options = (
    <Row alignItems="center" height={88} marginTop={4} backgroundColor="surface">
      <Box width="47%" paddingLeft={24} paddingRight={8}>
        <VisaDropDown
          label="Marital Status"
          dropDownOptions={readRecords(visaStore.getMaritalStatusesByVisaId(visaId))}
          selectedValue={applicant.maritalStatus}
          onChange={changeMaritalStatus}
        />
      </Box>
      <Box width={2} height="100%" backgroundColor="surfaceMuted" />
      <Box flex={1} paddingHorizontal={24}>
        <VisaDropDown
          label="Employment"
          dropDownOptions={readRecords(visaStore.getEmploymentTypesByVisaId(visaId))}
          selectedValue={applicant.employmentType}
          onChange={changeEmploymentType}
        />
      </Box>
    </Row>
  );

  return (
    <Screen header={header} backgroundColor={hasMustKnows ? CONSTANT_fourteenthColor : 'surfaceMuted'}>
      <Box flex={1} backgroundColor="surfaceMuted">
        <SectionList
          sections={sections}
          initialNumToRender={24}
          contentContainerStyle={{ paddingBottom: 16 }}
          ListHeaderComponent={options}
          renderSectionHeader={({ section }) => (
            <Text
              role="heading"
              variant="semiBold"
              marginHorizontal={24}
              marginTop={24}
              marginBottom={8}
              color="textMuted"
            >
              {section.categoryText}
            </Text>
          )}
          renderItem={({ item }) => (
            <WidgetBoundary data={item}>
              <Box marginTop={2}>
                <VisaDocsChecklistItem item={item} applicant={applicant} />
              </Box>
            </WidgetBoundary>
          )}
        />
      </Box>
      {hasMustKnows && (
        <DocumentChecklistButton
          title={mustKnows.title}
          onPress={() => navigation.navigate(SCREEN_VISA_DOCUMENT_ACTION_SHEET, { visaId })}
        />
      )}
    </Screen>
  );
});
