import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { isDeepEqual } from '#/foundation/utils/isDeepEqual';

/**
 * For a route that holds a stack: the parameters it was opened with. Navigating to it again only changes its
 * parameters, and the stack keeps its screens even under another `key`. So the whole route is replaced when the
 * new parameters ask for something else, or once more for an itinerary, which a consultant may have changed since.
 */
export function useOpeningParams<Params extends { itineraryId?: string; slug?: string } | undefined>(
  params: Params,
  startsAnew: (opened: Params) => boolean,
): Params {
  const navigation = useNavigation();
  const { name } = useRoute();
  const [opened] = useState(params);
  // A package, a hotel or a search keeps what was chosen on its page.
  const isOther = params?.itineraryId ? params !== opened : !isDeepEqual(params, opened);
  const isOutdated = isOther && startsAnew(opened);

  useEffect(() => {
    if (isOutdated) navigation.dispatch(StackActions.replace(name, params));
  }, [isOutdated, navigation, name, params]);

  return opened;
}
