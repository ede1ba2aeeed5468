import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

/** What a stack gives each of its screens. `Params` are those that the screen reads. */
export interface ScreenProps<Params extends object | undefined = object | undefined> {
  navigation: NativeStackNavigationProp<ParamListBase>;
  route: RouteProp<Record<string, Params>>;
}
