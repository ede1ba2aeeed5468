/*
 * Goes through the welcome stories twice and counts them by pressing "Next story". The first round
 * has to bring the welcome and the campaign, the second the welcome alone, because closing the
 * first stores the date of the campaign. Both rounds share one rendered host and the global
 * stores, so their order matters.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { observer } from 'mobx-react-lite';

import { updateStoreService } from '#/foundation/navigation/storeRegistry';
import { registerTokenV2 } from '#/foundation/session/sessionCredential';
import { rootStore } from '#/stores/rootStore';
import { sandbox } from '#tests/sandboxFetch';

import { WelcomeStoriesModal } from './WelcomeStoriesModal';

const { appOverlayStore, storiesStore } = rootStore;

/**
 * Takes the open type from the store, so closing there hides the modal as well.
 */
const Host = observer(() => (
  <WelcomeStoriesModal
    openType={appOverlayStore.welcomeStoriesModalOpenType}
    onClose={appOverlayStore.onWelcomeStoriesModalClose}
  />
));

/**
 * The press on the last story ends the player and closes the modal, so the number of presses is
 * the number of stories.
 */
async function countStories() {
  act(() => appOverlayStore.onWelcomeStoriesModalOpen('LOGIN'));
  let count = 0;
  await screen.findByLabelText('Next story');
  // The limit of 20 ends the loop if the modal never closes.
  while (appOverlayStore.welcomeStoriesModalOpenType && count < 20) {
    fireEvent.press(screen.getByLabelText('Next story'));
    count += 1;
  }
  // Waits until the button is gone, so the next round can't find the one of this round.
  await waitFor(() => expect(screen.queryByLabelText('Next story')).not.toBeOnTheScreen());
  return count;
}

test('a campaign is told once, the welcome at every login', async () => {
  updateStoreService(rootStore);
  await registerTokenV2(sandbox.world.people.meera.token);
  await storiesStore.getStories();
  const { welcome, campaign } = storiesStore.stories.default ?? {};
  render(
    <NavigationContainer>
      <Host />
    </NavigationContainer>,
  );

  const all = await countStories();
  expect(all).toBe(welcome!.stories.length + campaign!.stories.length);
  expect(await countStories()).toBe(welcome!.stories.length);
});
