import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { isDeepEqual } from '#/foundation/utils/isDeepEqual';

/**
 * For a route that holds a stack: the parameters it was opened with. Navigating to it again only changes its
 * parameters, and the stack keeps its screens even under another `key`. So the whole route is replaced when the
 * new parameters ask for something else.
 */
export function useOpeningParams<Params extends object | undefined>(
  params: Params,
  startsAnew: (opened: Params) => boolean,
): Params {
  const navigation = useNavigation();
  const { name } = useRoute();
  const [opened] = useState(params);
  const isOutdated = !isDeepEqual(params, opened) && startsAnew(opened);

  useEffect(() => {
    if (isOutdated) navigation.dispatch(StackActions.replace(name, params));
  }, [isOutdated, navigation, name, params]);

  return opened;
}
