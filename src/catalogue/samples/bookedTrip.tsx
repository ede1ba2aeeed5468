import type { Samples } from '#/catalogue/stories';
import { BookingCompleteView } from '#/features/postBookingHome/BookingCompleteView';
import { AgentInfoSection } from '#/features/postBookingHome/intros/AgentInfoSection';
import { AgentPocCards } from '#/features/postBookingHome/intros/AgentPocCards';
import { IntroActionBar } from '#/ui/common/intro/IntroActionBar';
import { CONSTANT_AgentTeam } from '#/ui/tokens/images';

const pages = ['Bags out', 'We stay on the line', 'All in one place'].map((title) => ({
  title,
  description: '',
}));

const cards = [
  { iconName: 'visa-related', title: 'Visa', description: 'Forms, appointments and a second look' },
  { iconName: 'pass', title: 'Vouchers', description: 'Every paper you need on the way' },
];

/** What travellers see around a booking. */
export const bookedTripSamples: Samples = {
  'User Profile Animation Screen': () => <BookingCompleteView containerStyle={{ height: 700 }} />,
  'Agent info section': () => <AgentInfoSection agentImage={CONSTANT_AgentTeam()} agentName="Nikhil Verma" />,
  'Agent cards': () => (
    <AgentPocCards
      pocCardData={cards}
      animation="fromRight"
      delay={300}
      duration={400}
      successiveDelay={400}
    />
  ),
  'Intro action bar': () => <IntroActionBar appIntroData={pages} />,
};
