import { picture } from './picture';

export interface StaffMember {
  ownerId: string;
  name: string;
  role: string;
  imageUrl: string;
  email: string;
  mobileNumber: string;
  tripsPlanned: number;
  /** How they introduce themselves. ":trip" stands for the trip's title. */
  text: string;
}

const member = (
  ownerId: string,
  name: string,
  role: string,
  kind: 'man' | 'woman',
  tripsPlanned: number,
  text: string,
): StaffMember => ({
  ownerId,
  name,
  role,
  imageUrl: picture(kind, ownerId),
  email: `${ownerId}@quilmora.example`,
  mobileNumber: `00000${String(10000 + tripsPlanned)}`,
  tripsPlanned,
  text,
});

/** Who looks after a trip, by what they are rated for. */
export const staff = {
  SALES_OWNER: member(
    'farah',
    'Farah Khan',
    'Travel expert',
    'woman',
    412,
    'I planned “:trip”. Tell me what I got right.',
  ),
  ACCOUNT_OWNER: member(
    'nikhil',
    'Nikhil Verma',
    'Trip custodian',
    'man',
    638,
    'I book what was planned and look after every change.',
  ),
  POST_BOOKING_SUPPORT: member(
    'nikhil',
    'Nikhil Verma',
    'Trip custodian',
    'man',
    638,
    'I have booked everything. Did you feel in good hands?',
  ),
  ON_TRIP_SUPPORT: member(
    'asha',
    'Asha Pinto',
    'On-trip support',
    'woman',
    1205,
    'I was there day and night. How did we do?',
  ),
  VISA_OWNER: member(
    'joseph',
    'Joseph Mathew',
    'Visa expert',
    'man',
    974,
    'I read your papers twice, so that the embassy reads them once.',
  ),
};

export type StaffRole = keyof typeof staff;
