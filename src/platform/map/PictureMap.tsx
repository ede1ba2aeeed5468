/*
 * Loads a picture of the region and lays a pin over it for each marker. The pins are placed in
 * percent of the box, so nothing has to be measured and they stay in place when its size changes.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { buildSettings } from '#/platform/buildSettings';
import { Picture } from '#/platform/media/Picture';

import type { MapViewProps } from './MapViewProps';

/**
 * The size the path below is drawn for, with its tip at (16, 42). The margins of `styles.pin` move
 * that tip onto the place.
 */
const PIN = { width: 32, height: 42 };

/** A map that can't be moved: a picture of the region, with the markers that lie in it. */
export function PictureMap({ initialRegion, markers }: MapViewProps) {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = initialRegion;
  const query = `center=${latitude},${longitude}&span=${latitudeDelta},${longitudeDelta}`;
  // The centre is at 50% and a whole span is 100%: with longitude 10 and longitudeDelta 4, a
  // marker at 11 gets left = 50 + 100 / 4 = 75%. Latitude grows upwards but `top` downwards, hence
  // the minus.
  return (
    <View style={[StyleSheet.absoluteFill, styles.map]}>
      <Picture
        accessibilityLabel="Map"
        source={`${buildSettings.mapsUrl}maps/picture?${query}`}
        style={StyleSheet.absoluteFill}
      />
      {markers.map((marker, index) => (
        <View
          key={index}
          accessible
          role="img"
          aria-label={`Marker at ${marker.latitude}, ${marker.longitude}`}
          style={[
            styles.pin,
            {
              left: `${50 + (100 * (marker.longitude - longitude)) / longitudeDelta}%`,
              top: `${50 - (100 * (marker.latitude - latitude)) / latitudeDelta}%`,
            },
          ]}
        >
          <Svg {...PIN}>
            <Path d="M16 42C10 32 1 25 1 16a15 15 0 0 1 30 0c0 9-9 16-15 26z" fill="#EF435D" />
            <Circle cx={16} cy={16} r={5.5} fill="#FFFFFF" />
          </Svg>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  map: { overflow: 'hidden', backgroundColor: '#EEF0EA' },
  // Its tip points at the place.
  pin: { position: 'absolute', marginLeft: -PIN.width / 2, marginTop: -PIN.height },
});
