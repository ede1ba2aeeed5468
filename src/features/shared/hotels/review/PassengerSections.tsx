import type { View } from 'react-native';

import { SectionContainer } from '#/features/shared/hotels/SectionContainer';
import { countOf } from '#/foundation/utils/countOf';
import type { Room } from '#/stores/records/Hotel';

import { Passengers } from './Passengers';
import type { LeadPassengerForms } from './useLeadPassengers';

interface PassengerSectionsProps {
  forms: LeadPassengerForms;
  rooms: readonly Room[];
  /** Receives the view of each form, so that the screen can scroll to it. */
  sectionRef?: (index: number, view: View | null) => void;
}

/** The forms of the lead guests, each under a description of its room. */
export function PassengerSections({ forms, rooms, sectionRef }: PassengerSectionsProps) {
  return forms.passengers.map((passenger, index) => (
    <SectionContainer
      key={index}
      ref={(view) => sectionRef?.(index, view)}
      collapsable={false}
      title={rooms.length > 1 ? `Room ${index + 1}: ` : 'Room: '}
      subText={describeRoom(rooms[index])}
    >
      <Passengers
        passenger={passenger}
        error={forms.errors[index]}
        onChange={(fields) => forms.update(index, fields)}
      />
    </SectionContainer>
  ));
}

function describeRoom(room?: Room): string {
  if (!room) return 'Sold out';
  const { adultCount, childAges } = room.roomConfiguration ?? {};
  const adults = adultCount ? `${countOf(adultCount, 'adult')}, ` : '';
  const children = childAges?.length ? `${childAges.length} child, ` : '';
  return `${adults}${children}${room.name} `;
}
