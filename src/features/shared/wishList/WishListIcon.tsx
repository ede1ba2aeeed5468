/*
 * Shows a heart that saves a package or hotel to the wish list and takes it off again. A press
 * changes the heart and the toast at once, then sends the request; the remembered choice covers
 * the list in the store until a newer list arrives. A failed request turns the choice back and
 * says so. The choice is tied to the ids it was made for, as a recycled card keeps its state.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { WishList } from '#/stores/records/WishList';
import { rootStore } from '#/stores/rootStore';
import { Animation } from '#/ui/animations/Animation';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_HEART_ANIMATION } from '#/ui/tokens/animations';
import { CONSTANT_darkOverlayAlpha, theme } from '#/ui/tokens/colors';
import { CONSTANT_heart } from '#/ui/tokens/glyphNames';

import { changeWishList, type Wish } from './changeWishList';
import { Message } from './Message';

interface WishListIconProps extends Wish {
  containerStyle?: StyleProp<ViewStyle>;
}

const OUTLINED_HEART = 'heart1';

/** The heart at the corner of a card. Only those who are signed in have a wish list. */
export const WishListIcon = observer(function WishListIcon({ containerStyle, ...wish }: WishListIconProps) {
  const { userId } = rootStore.userStore.userDisplayDetails;
  // The hook runs before the early return, because React needs the same hooks in the same order on
  // every render.
  const { isSaved, isJustSaved, toggle } = useWish(wish, userId);
  if (!userId || (!wish.campaignItineraryId && !wish.planningToolId)) return null;

  return (
    <Touchable
      aria-label={isSaved ? 'Remove from wishlist' : 'Save to wishlist'}
      position="absolute"
      top={14}
      right={14}
      zIndex={1}
      alignItems="center"
      justifyContent="center"
      width={32}
      height={32}
      borderRadius={16}
      // The white outline would vanish on a pale picture.
      backgroundColor={isSaved ? 'surface' : CONSTANT_darkOverlayAlpha(0.4)}
      hitSlop={6}
      onPress={toggle}
      style={containerStyle}
    >
      {isJustSaved ? (
        <Box position="absolute" top={-9} left={-9} width={50} height={50}>
          <Animation source={CONSTANT_HEART_ANIMATION} autoPlay loop={false} />
        </Box>
      ) : (
        <FontIcon
          name={isSaved ? CONSTANT_heart : OUTLINED_HEART}
          size={isSaved ? 28 : 22}
          color={isSaved ? theme.colors.red002 : theme.colors.neutral001}
        />
      )}
    </Touchable>
  );
});

interface Choice {
  /** What the heart stood for. */
  of: string;
  isSaved: boolean;
  /** The list that was there when the back end had answered, or hadn't. The next one tells. */
  isMissingIn?: WishList;
}

/** What the user has chosen here counts at once, and until the list tells. */
function useWish({ campaignItineraryId, planningToolId, cost }: Wish, userId = '') {
  const { wishListStore } = rootStore;
  const { wishList, wishListIdentifiers } = wishListStore;
  const [choice, setChoice] = useState<Choice>();
  // Both ids take part, and a missing one reads "undefined": hotel 1001 gives "undefined 1001".
  const identity = `${campaignItineraryId} ${planningToolId}`;
  const ownChoice = choice?.of === identity ? choice : undefined;
  // Lists are compared by reference, so another list object counts as newer even with equal
  // contents. While the request is under way isMissingIn is unset, and the choice holds whatever
  // the list does.
  const isListNewer = ownChoice?.isMissingIn !== undefined && ownChoice.isMissingIn !== wishList;
  const chosen = isListNewer ? undefined : ownChoice;
  // A missing id is skipped, so that it can't count as listed.
  const isListed = [campaignItineraryId, planningToolId].some(
    (identifier) => identifier !== undefined && wishListIdentifiers.includes(identifier),
  );
  const isSaved = chosen?.isSaved ?? isListed;

  // isSaved keeps the value it had in the render that was pressed, also after the await; all the
  // lines below rely on that.
  async function toggle() {
    const newChoice = { of: identity, isSaved: !isSaved };
    const thing = campaignItineraryId ? 'Itinerary' : 'Hotel';
    setChoice(newChoice);
    say(isSaved ? `${thing} is removed from wishlist` : `${thing} is saved to wishlist`, isSaved);

    const wish = { campaignItineraryId, planningToolId, cost };
    const isDone = await changeWishList(isSaved ? 'remove' : 'add', wish, userId);
    // isDone !== isSaved gives the state after the answer. Adding starts from false: success gives
    // true, failure false. Removing starts from true: success gives false, failure true. The list
    // is read from the store again, since the one from the render may be outdated by now.
    const outcome = { of: identity, isSaved: isDone !== isSaved, isMissingIn: wishListStore.wishList };
    // A later press has stored another object, and this older answer must not overwrite it.
    setChoice((latest) => (latest === newChoice ? outcome : latest));
    if (isDone) return;
    say(`${thing} could not be ${isSaved ? 'removed' : 'saved'}. Please try again`, true);
  }

  // This looks at ownChoice rather than chosen, so a newer list that confirms the save doesn't
  // swap the animation for the plain icon.
  return { isSaved, isJustSaved: isSaved && ownChoice?.isSaved === true, toggle };
}

function say(text: string, remove: boolean) {
  rootStore.toastMessageStore.setToastMessage(<Message text={text} remove={remove} />);
}
