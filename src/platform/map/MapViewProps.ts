import type { Coordinates } from '#/platform/position/Coordinates';

export interface MapViewProps {
  /** What is seen at first: its centre, and how many degrees it spans. */
  initialRegion: Coordinates & { latitudeDelta: number; longitudeDelta: number };
  markers: readonly Coordinates[];
}
