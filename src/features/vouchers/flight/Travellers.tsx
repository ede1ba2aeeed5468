/*
 * Lists the passengers held by the passport details store by name under a heading. Being an
 * observer, it draws again when the observable data it reads changes.
 */
import { observer } from 'mobx-react-lite';

import { TravellerNameRow } from '#/features/vouchers/frame/TravellerNameRow';
import { rootStore } from '#/stores/rootStore';
import { SectionHeader } from '#/ui/common/lists/SectionHeader';

export const Travellers = observer(function Travellers() {
  return (
    <>
      <SectionHeader sectionName="Travellers" />
      {rootStore.passportDetailsStore.getPassengerDetails().map((passenger, index) => (
        <TravellerNameRow key={index} traveller={passenger} />
      ))}
    </>
  );
});
