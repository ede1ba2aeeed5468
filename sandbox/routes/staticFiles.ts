import { ORIGIN } from '#sandbox/frame/origin';
import type { RouteTable } from '#sandbox/frame/routeTable';

const slide = (number: number, title: string, description: string) => ({
  title,
  description,
  image: `${ORIGIN}/so-feedback/intro-cover-images/${number}.png`,
});

const postBookingIntro = [
  slide(1, 'Bags out, it’s time!', 'Only :pendingDays days until the best holiday ever!'),
  slide(2, 'We stay on the line', 'Somebody who knows your trip answers at any hour.'),
  slide(3, 'Visa? Step by step', 'You collect the papers. We read, sort and send them.'),
  slide(4, 'All in one place', 'Flights, hotels and tickets are here, with or without a network.'),
];

const contacts = [
  {
    title: 'Vouchers',
    description: 'Every paper you need on the way, in the order you need it',
    iconName: 'pass',
  },
  {
    title: 'Changes',
    description: 'Another room, another day: ask, and we try',
    iconName: 'itinerary-changes',
  },
];

const visaContact = {
  title: 'Visa',
  description: 'Forms, appointments and a second look at your papers',
  iconName: 'visa-related',
};

const resortContact = {
  title: 'Boats and seaplanes',
  description: 'We tell the resort when you land, and you when it leaves',
  iconName: 'transfer',
};

export function staticFileRoutes({ web }: RouteTable) {
  web.get('so-feedback/json/postBookingIntro.json', () => postBookingIntro);
  web.get('so-feedback/json/pocCardData.json', () => [visaContact, ...contacts]);
  web.get('so-feedback/json/maldivesPocCardData.json', () => [resortContact, ...contacts]);
}
