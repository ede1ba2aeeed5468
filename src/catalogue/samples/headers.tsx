/*
 * Shows the three kinds of header with short and long titles, with and without a back arrow, and
 * with elements passed in place of the standard ones. The headers are stacked in columns to be
 * compared side by side. Their actions are made by say(), so a press answers with an alert instead
 * of leaving the catalogue.
 */
import type { Samples } from '#/catalogue/stories';
import { showAlert } from '#/foundation/utils/showAlert';
import { ExploreHeader } from '#/ui/common/headers/ExploreHeader';
import { Header } from '#/ui/common/headers/Header';
import { renderStackHeader } from '#/ui/common/headers/renderStackHeader';
import { SimpleHeader } from '#/ui/common/headers/SimpleHeader';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';

/**
 * Returns a handler instead of showing the alert at once: say('Back') runs while the samples are
 * being set up, and the alert appears when the returned function is called.
 */
const say = (message: string) => () => showAlert(message);
const longTitle = 'Alternatives for your stay at the Anantara Kihavah Villas in the Maldives';

/**
 * Passing onSearch is what asks for search here; the empty function means that using it has no
 * further effect.
 */
export const headerSamples: Samples = {
  'Title, "Edit", search': () => (
    <Column gap={12}>
      <Header title="Flights" leftAction={say('Back')} />
      <Header title="Travellers" titleAction={say('Title')} rightButtonAction={say('Edit')} />
      <Header title="Hotels" onSearch={() => {}} />
    </Column>
  ),
  'Own elements, long title, no arrow': () => (
    <Column gap={12}>
      <Header titleElement={<Text>8 nights</Text>} rightButtonElement={<Icon name="Filter" width={20} />} />
      <Header title={longTitle} onSearch={() => {}} />
      <Header title="Offers" hideBackArrow backgroundColor="primary001" />
    </Column>
  ),
};

/**
 * Carries just goBack, which is all that the simple header samples hand over as navigation. One
 * object serves them all.
 */
const navigation = { goBack: say('Back') };

export const simpleHeaderSamples: Samples = {
  'All forms': () => (
    <Column gap={12}>
      <SimpleHeader title="Visa" navigation={navigation} />
      <SimpleHeader title="Vouchers" navigation={navigation} hideBackButton />
      <SimpleHeader title={longTitle} navigation={navigation} RightButton={<Text padding={16}>Help</Text>} />
    </Column>
  ),
};

/**
 * The second header comes from calling renderStackHeader with an options object, not from a JSX
 * tag, so its result is placed straight into the column.
 */
export const exploreHeaderSamples: Samples = {
  'Explore Header': () => <ExploreHeader />,
  'Text, long text, own elements': () => (
    <Column gap={12}>
      <ExploreHeader headerText="Help Desk" leftAction={say('Back')} />
      {renderStackHeader({ headerText: longTitle, leftAction: say('Back') })}
      <ExploreHeader
        headerElement={<Text>Step 2 of 5</Text>}
        rightElement={
          <Text position="absolute" right={16}>
            Skip
          </Text>
        }
      />
    </Column>
  ),
};
