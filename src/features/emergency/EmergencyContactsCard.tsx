/*
 * Lays out the emergency numbers of one place as rows that dial on a tap. A table drives the rows,
 * and each entry names the field of the contacts to read and the type to report to analytics. For
 * a place abroad, the dial code comes above the rows and the embassy below them.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { recordEvent } from '#/foundation/analytics/recordEvent';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import { openDialer } from '#/foundation/utils/openDialer';
import type { EmergencyContacts } from '#/stores/records/EmergencyContacts';
import { DirectionsAndContact } from '#/ui/common/buttons/DirectionsAndContact';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black1, CONSTANT_black2 } from '#/ui/tokens/colors';

const { event, click, type: types } = analyticsEvents.EmergencyContacts;

/**
 * The order here is the order on screen. "as const" keeps each field a literal type, which lets it
 * index the contacts; as a plain string it would not compile.
 */
const SERVICES = [
  {
    title: 'National Emergency Number',
    field: 'nationalEmergencyNumber',
    type: types.nationalEmergencyNumber,
  },
  { title: 'Police', field: 'policeNumber', type: types.police },
  { title: 'Ambulance', field: 'ambulanceNumber', type: types.ambulance },
  { title: 'Fire Department', field: 'fireNumber', type: types.fire },
  { title: 'In case of missing children', field: 'missingChildrenNumber', type: types.missingChildren },
] as const;

interface EmergencyContactsCardProps {
  contacts: EmergencyContacts;
  /** At home there is no dial code and no embassy. */
  isWithinIndia: boolean;
}

/**
 * Missing data is treated in two ways. A service without a number loses its row, as there would be
 * nothing to dial, while a missing dial code or embassy address shows "NA". With only policeNumber
 * 17 known, the rows come down to Police alone.
 */
export function EmergencyContactsCard({ contacts, isWithinIndia }: EmergencyContactsCardProps) {
  return (
    <ScrollView contentContainerStyle={{ gap: 24, padding: 24 }}>
      {!isWithinIndia && (
        <Column gap={8}>
          <Row justifyContent="space-between">
            <Text {...heading}>Dial Code</Text>
            <Text {...heading}>{contacts.dialCode || 'NA'}</Text>
          </Row>
          <Text {...paragraph}>{contacts.dialCodeDescription || 'NA'}</Text>
          <Text {...paragraph}>{contacts.dialCodeDescriptionLocal || 'NA'}</Text>
        </Column>
      )}
      <Column>
        {SERVICES.filter(({ field }) => contacts[field]).map(({ title, field, type }) => (
          <Touchable
            key={field}
            flexDirection="row"
            justifyContent="space-between"
            gap={16}
            paddingVertical={16}
            borderBottomWidth={StyleSheet.hairlineWidth}
            borderColor="outline"
            onPress={() => {
              // The event is recorded before the dialer opens and the user may leave the app.
              recordEvent(event, { click: click.phoneNumber, type });
              // Numbers can be numeric, such as 17, so they are turned into text for the dialer.
              void openDialer(String(contacts[field]));
            }}
          >
            <Text {...paragraph} flex={1}>
              {title}
            </Text>
            <Text variant="heading" color="brand" textDecorationLine="underline">
              {contacts[field]}
            </Text>
          </Touchable>
        ))}
      </Column>
      {!isWithinIndia && (
        <Column gap={12}>
          <Text {...heading} role="heading">
            Indian Embassy
          </Text>
          <Text {...paragraph}>{contacts.embassyAddress || 'NA'}</Text>
          <DirectionsAndContact
            latitude={contacts.embassyLatitude}
            longitude={contacts.embassyLongitude}
            phoneNumber={contacts.embassyContactNumber}
            onDirections={() => recordEvent(event, { click: click.directions, type: types.embassy })}
            onContact={() => recordEvent(event, { click: click.phoneNumber, type: types.embassy })}
          />
        </Column>
      )}
    </ScrollView>
  );
}

/**
 * Declared below the component, which works because they are read only when it renders, after the
 * module has run.
 */
const heading = { variant: 'title', color: CONSTANT_black1 } as const;
const paragraph = { variant: 'body', color: CONSTANT_black2 } as const;
