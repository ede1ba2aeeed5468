/*
 * Gathers the samples of what a traveller sees after booking: the completed booking, the intro
 * pages, the feedback on an agent and the agent's introduction. The content is built once at
 * module level and shared between them. Three of the exports are groups, which map the name of a
 * component to its own samples, while the one for the completed booking is a plain set. Frames
 * such as Page and padded add the space around a component where it brings none.
 */
import { Animated, ScrollView } from 'react-native';

import { sampleIcon, samplePicture } from '#/catalogue/samplePicture';
import type { SampleGroup, Samples } from '#/catalogue/stories';
import { AgentQualitySection } from '#/catalogue/unused/AgentQualitySection';
import { AgentQualityTile } from '#/catalogue/unused/AgentQualityTile';
import { BookingCompleteView } from '#/catalogue/unused/BookingCompleteView';
import { AgentInfoSection } from '#/features/postBookingHome/intros/AgentInfoSection';
import { AgentPocCards } from '#/features/postBookingHome/intros/AgentPocCards';
import { showAlert } from '#/foundation/utils/showAlert';
import { useWindowSize } from '#/platform/display/window';
import { IntroActionBar } from '#/ui/common/intro/IntroActionBar';
import { IntroCoverImages } from '#/ui/common/intro/IntroCoverImages';
import { Row } from '#/ui/primitives/Row';
import { CONSTANT_passIcon, CONSTANT_paymentIcon, CONSTANT_visaRelatedFaqIcon } from '#/ui/tokens/glyphNames';

import { doNothing } from './doNothing';
import { padded, Page } from './frames';

const description = 'We are one message away, from today until you are home again.';

/**
 * The index goes into the picture's name, intro-0 to intro-3, so that each page asks for a picture
 * of its own. The description is the same for all four.
 */
const pages = ['Hello, Meera!', 'On-trip support', 'Visa assistance', 'Travel vouchers'].map(
  (title, index) => ({ title, description, image: samplePicture('island', `intro-${index}`) }),
);

/**
 * Kept apart from the list because the tile samples show this one quality alone.
 */
const support = { qualityText: 'Superstar support', qualityImage: sampleIcon('sun') };
const qualities = [
  support,
  { qualityText: 'Timely response', qualityImage: sampleIcon('plane') },
  { qualityText: 'Empathy', qualityImage: sampleIcon('balloon') },
  { qualityText: 'Destination knowledge', qualityImage: sampleIcon('compass') },
];

/**
 * The icons are given by name from the tokens and not as elements, unlike the qualities above,
 * which carry pictures.
 */
const cards = [
  { title: 'Superstar support', iconName: CONSTANT_passIcon, description },
  { title: 'Visa assistance', iconName: CONSTANT_visaRelatedFaqIcon, description },
  { title: 'Payments', iconName: CONSTANT_paymentIcon, description },
];

const agent = { agentImage: { uri: samplePicture('woman', 'anita') }, agentName: 'Anita Rao' };
/**
 * Shared by both action bar samples, including the one Animated.Value. It stays at 0, the first
 * page, since nothing here scrolls; code that moved it would move both bars.
 */
const actionBar = {
  appIntroData: pages,
  scrollX: new Animated.Value(0),
  clickNextButton: () => showAlert('Click Next'),
  containerStyle: { marginVertical: 40 },
};

function CoverImages() {
  // The width and height come from a hook, which is why this sample is a named component and not a
  // constant. The pictures take the full width and half the height of the window: 400 for a window
  // 800 high.
  const { width, height } = useWindowSize();
  return (
    <ScrollView>
      <IntroCoverImages appIntroData={pages} containerStyle={{ width, height: height / 2 }} />
    </ScrollView>
  );
}

/**
 * Frames a single tile with its own padding, so the tile samples below are not passed through
 * padded. The selection is fixed by the sample, and a press changes nothing.
 */
const Quality = ({ isSelected }: { isSelected: boolean }) => (
  <Row padding={16}>
    <AgentQualityTile agentQuality={support} isSelected={isSelected} onPress={doNothing} />
  </Row>
);

export const bookingCompleteSamples: Samples = {
  'User Profile Animation Screen': () => (
    <Page>
      <BookingCompleteView />
    </Page>
  ),
};

/**
 * The first bar sets hasBackButton and gives no handler for going back; the second gives the
 * handler but not the flag, so the flag alone is what differs in asking for the button.
 */
export const postBookingIntroSamples: SampleGroup = {
  IntroCoverImages: { 'Intro cover image': CoverImages },
  IntroActionBar: {
    'Intro Carousel action bar with back button': () => <IntroActionBar {...actionBar} hasBackButton />,
    'Intro Carousel action bar without back button': () => (
      <IntroActionBar {...actionBar} clickBackButton={() => showAlert('Click Back')} />
    ),
  },
};

/**
 * The section starts with Empathy selected. Its entry matches the qualityText of the third
 * quality, so a change to that text has to be made in both places.
 */
export const agentFeedbackSamples: SampleGroup = {
  AgentInfoSection: padded({
    'Agent Info Text Section': () => (
      <AgentInfoSection {...agent} agentDescription="Your travel consultant" />
    ),
  }),
  AgentQualitySection: padded({
    'Agent Feedback Quality Section': () => (
      <AgentQualitySection agentOptionData={qualities} selectedQualities={['Empathy']} />
    ),
  }),
  AgentQualityTile: {
    'Feedback quality selected': () => <Quality isSelected />,
    'Feedback quality unselected': () => <Quality isSelected={false} />,
  },
};

/**
 * Uses the same agent as the feedback samples with another description. The contact cards come in
 * from the right with their timing written out here, so the movement does not depend on the
 * component's defaults.
 */
export const agentInfoSamples: SampleGroup = {
  OnboardingAgent: padded({
    'Agent Info Text Section': () => (
      <AgentInfoSection {...agent} agentDescription="Your onboarding expert" />
    ),
  }),
  AgentPocCards: {
    'Agent Poc Card': () => (
      <AgentPocCards
        pocCardData={cards}
        animation="fromRight"
        delay={1000}
        duration={400}
        successiveDelay={200}
      />
    ),
  },
};
