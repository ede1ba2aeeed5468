/*
 * Lists the questions and answers that the store holds for the route's visa, with the specialist's
 * contact as a footer. While the visa isn't filled, a loader with the same header stands in for
 * the list. Being an observer, the screen moves on to the list once the store has the visa.
 */
import { observer } from 'mobx-react-lite';
import { FlatList } from 'react-native';

import { isFilled } from '#/features/visa/isFilled';
import { VisaCompanionInfo } from '#/features/visa/widgets/VisaCompanionInfo';
import { VisaLoader } from '#/features/visa/widgets/VisaLoader';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { readRecords } from '#/foundation/utils/readRecords';
import { rootStore } from '#/stores/rootStore';
import { SimpleHeader } from '#/ui/common/headers/SimpleHeader';
import { Screen } from '#/ui/screen/Screen';

import { VisaFaqItem } from './VisaFaqItem';

/** The questions and answers of a visa, as its status screen has last loaded them. */
export const VisaHelpScreen = observer(function VisaHelpScreen({
  navigation,
  route,
}: ScreenProps<'VisaHelp'>) {
  const { visaStore } = rootStore;
  const visaId = route.params?.visaId ?? '';
  const visa = visaStore.getVisaDetails(visaId);
  // This part can be absent or an empty object, and `isFilled` treats both alike: the screen then
  // gets `false` as its footer instead of a contact without details.
  const specialist = visa.visaSpecialistDetails;
  const header = <SimpleHeader title="Help" navigation={navigation} />;
  if (!isFilled(visa)) return <VisaLoader visaId={visaId} header={header} />;

  return (
    <Screen header={header} footer={isFilled(specialist) && <VisaCompanionInfo contact={specialist} />}>
      <FlatList
        data={readRecords(visaStore.getHelpSectionsByVisaId(visaId))}
        renderItem={({ item }) => <VisaFaqItem question={item.q} answer={item.a} />}
        contentContainerStyle={{ gap: 24, padding: 24 }}
      />
    </Screen>
  );
});
