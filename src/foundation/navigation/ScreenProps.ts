import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { ParamList, RouteArgs, RouteKey, RouteName, RouteParams } from './RouteParams';

/** A screen's `navigation`, for the components and hooks that it is handed to. */
export interface Navigation extends Omit<
  NativeStackNavigationProp<ParamList>,
  'navigate' | 'setParams' | 'replaceParams'
> {
  /** Goes back to a route that is open already. Its parameters are replaced unless `merge` is set. */
  navigate: <Name extends RouteName>(...args: RouteArgs<Name, [options: { merge: boolean }]>) => void;
}

/** What a stack gives the screen of a route. A screen that reads no parameters needn't name its route. */
export type ScreenProps<Key extends RouteKey | undefined = undefined> = Key extends RouteKey
  ? PropsWith<RouteParams[Key]>
  : { navigation: Navigation; route: { key: string; name: string } };

interface PropsWith<Params> {
  navigation: Navigation & { setParams: (params: Partial<Params>) => void };
  route: { key: string; name: string; params: Params };
}
