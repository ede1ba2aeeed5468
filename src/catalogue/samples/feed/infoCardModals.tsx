/*
 * Samples that each show a button which opens the info card modal through the overlay store. A
 * base card is merged with the changes of a variant, and the merged content is handed to the store
 * on the press. The modal is therefore not part of the tree that a sample renders.
 */
import { samplePicture } from '#/catalogue/samplePicture';
import { Centred } from '#/catalogue/samples/frames';
import type { Samples } from '#/catalogue/stories';
import { SCREEN_TOOLS_TAB } from '#/foundation/constants/routeNames';
import type { InfoCardContent } from '#/shell/overlays/InfoCardModal';
import { rootStore } from '#/stores/rootStore';
import { ActionButton } from '#/ui/common/buttons/ActionButton';
import { CONSTANT_callIcon, CONSTANT_compassIcon, CONSTANT_toolIcon } from '#/ui/tokens/glyphNames';

/**
 * Kept apart from the card because the quote variants show the same text as a quote.
 */
const content = 'Our team is with you from the airport to the last evening. Write to us at any hour.';

/**
 * The base of every variant; a part that should not show has to be cleared explicitly.
 */
const card = {
  image: { uri: samplePicture('beach', 'welcome') },
  title: 'What happens on the trip?',
  content,
  bulletedList: [
    'Vouchers that work offline',
    'A chat around the clock',
    'Reminders of pick-ups',
    'Local tips',
  ],
  cta: 'Got it!',
};

/**
 * Clears the closing button text and puts two actions in its place. Coordinates and the number are
 * strings.
 */
const contacts = {
  cta: undefined,
  actions: [
    {
      text: 'Directions',
      icon: CONSTANT_compassIcon,
      deepLink: { location: { latitude: '48.8584', longitude: '2.2945' } },
    },
    { text: 'Contact', icon: CONSTANT_callIcon, deepLink: { contactNumber: '+910000000002' } },
  ],
};

/** The modal itself is an overlay above the catalogue, as it is above any screen. */
function opener(changes: InfoCardContent) {
  // Changes come last, so they win, and a key set to undefined removes that part from the base
  // card.
  const open = () => rootStore.appOverlayStore.openInfoCardModal({ ...card, ...changes });
  return function ModalOpener() {
    return (
      <Centred>
        <ActionButton text="Open Modal" textColor="white" action={open} />
      </Centred>
    );
  };
}

/**
 * Each opener call runs once at import and yields a component that keeps its identity. Calling it
 * while rendering would make a new component type each time, and React would mount it afresh.
 */
export const infoCardModalSamples: Samples = {
  'Info Card Modal default': opener({}),
  'Info Card Modal with only List': opener({ content: undefined }),
  'Info Card Modal with only Content': opener({ bulletedList: undefined }),
  'Info Card Modal with a quote': opener({ quote: content, content: undefined, bulletedList: undefined }),
  'Info Card Modal with a quote and content': opener({ quote: content, bulletedList: undefined }),
  'Info Card Modal with no image': opener({ image: undefined }),
  'Info Card Modal with directions and contact number': opener(contacts),
  'Info Card Modal with deep link to a screen': opener({
    cta: undefined,
    actions: [{ text: 'Tools Screen', icon: CONSTANT_toolIcon, link: SCREEN_TOOLS_TAB, screenProps: {} }],
  }),
  'Info Card Modal with a text link': opener({
    ...contacts,
    modalLink: { text: 'Learn More...', link: 'TripFeed', screenProps: {} },
  }),
};
