import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import type { RouteKey, RouteName, RouteParams } from './RouteParams';
import type { ScreenProps } from './ScreenProps';

/** The parameters that may be any text. */
type TextParam<Params> = {
  [Name in keyof Params]-?: string extends Params[Name] ? Name : never;
}[keyof Params];

type ScreenSource<Screen> =
  { load: () => Promise<Screen>; component?: undefined } | { component: Screen; load?: undefined };

type Entry<Screen, Param, TextName extends Param = Param> = ScreenSource<Screen> & {
  /** Screens draw their own header unless these say `headerShown`. */
  options?: NativeStackNavigationOptions;
  /** For a route that holds a navigator: further options, by the name of the screen that it was opened on. */
  optionsByScreen?: Readonly<Record<string, NativeStackNavigationOptions>>;
  /** Lets links that anybody can write open the route, with these parameters and no others. */
  openToLinks?: readonly TextName[];
  /**
   * Lets push messages open the route too, with these parameters besides, of any kind. Any app on the phone can forge
   * one: none may choose a request's path, fill in a form, or open what sends something by itself.
   */
  openToPushes?: readonly Param[];
  /** The parameter with the URL of what the screen shows. A link must bring one of the company's own. */
  linkedDocument?: TextName;
  /** Closed wherever they are open when the route is opened anew, because a store holds the state of all of them. */
  closes?: readonly RouteName[];
  /** Each of these names opens the route on that tab. Tabs are open to links if their route is. */
  tabs?: readonly RouteName[];
};

/** The routes of one stack. */
export type RouteTable = {
  [Key in RouteKey]?: Entry<
    ComponentType<ScreenProps<Key>>,
    keyof NonNullable<RouteParams[Key]>,
    TextParam<NonNullable<RouteParams[Key]>>
  >;
};

/** An entry of a table, for code that treats all routes alike. */
export type AnyRoute = Entry<ComponentType<never>, string>;

/** What a feature adds to the stacks that the shell puts together. */
export interface FeatureRoutes {
  /**
   * Whether its screens show and change the selected trip. A message about another one then loads that before it opens
   * them.
   */
  ofTrip: boolean;
  root?: RouteTable;
  /** Opened by their own names, like the root stack's. */
  modal?: RouteTable;
  /** Inside the route "Itinerary", where they share its state. */
  itinerary?: RouteTable;
}
