import { Image, StyleSheet, View } from 'react-native';

import { splashPicture } from '#/platform/display/splashPicture';

/** Seen until the app knows where to begin. */
export function SplashImageScreen() {
  return (
    <View style={styles.screen}>
      <Image
        source={splashPicture}
        // In the browser a picture is empty at first, also one that has just been seen.
        defaultSource={splashPicture}
        alt="Quilmora"
        resizeMode="contain"
        style={styles.picture}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFFFFF' },
  picture: { width: '100%', height: '100%' },
});
