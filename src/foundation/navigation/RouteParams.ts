/**
 * The parameters of every route, by its name. Each feature adds its own in its `routes.ts`.
 *
 * Where a nested stack uses a name for another screen than the root stack does, its key has a prefix that tells the
 * two apart: "wizard/GCM" is the route "GCM".
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- filled by declaration merging
export interface RouteParams {}

export type RouteKey = keyof RouteParams;

type NameOf<Key> = Key extends `${string}/${infer Name}` ? Name : Key;

/** The nearest stack that has a name answers to it, so a name takes the parameters of any route that bears it. */
export type ParamList = { [Key in RouteKey as NameOf<Key>]: RouteParams[Key] };

export type RouteName = keyof ParamList;

/** The routes that open without parameters. */
export type PlainRouteName = {
  [Name in RouteName]: undefined extends ParamList[Name] ? Name : never;
}[RouteName];

/** A name and the parameters that go with it. */
export type RouteArgs<Name extends RouteName, Rest extends unknown[] = []> = [Name] extends [PlainRouteName]
  ? [name: Name, params?: ParamList[Name], ...Partial<Rest>]
  : [name: Name, params: ParamList[Name], ...Partial<Rest>];

declare global {
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type -- types `useNavigation()`
    interface RootParamList extends ParamList {}
  }
}
