/*
 * Shows Google's map with a marker for each coordinate, or a still picture when the build has no
 * map key. Both get the same region and markers, so a caller needn't know which one appears.
 */
import { StyleSheet } from 'react-native';
import NativeMap, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';

import { buildSettings } from '#/platform/buildSettings';

import type { MapViewProps } from './MapViewProps';
import { PictureMap } from './PictureMap';

/** Fills its parent. */
export function MapView({ initialRegion, markers }: MapViewProps) {
  if (!buildSettings.mapKey) return <PictureMap initialRegion={initialRegion} markers={markers} />;
  return (
    <NativeMap provider={PROVIDER_GOOGLE} initialRegion={initialRegion} style={StyleSheet.absoluteFill}>
      {markers.map((coordinate, index) => (
        <Marker key={index} coordinate={coordinate} />
      ))}
    </NativeMap>
  );
}
