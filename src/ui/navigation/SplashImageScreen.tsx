import { Image, StyleSheet, View } from 'react-native';

const brand = require('#assets/images/backgrounds/splash.png') as number;

/** Seen until the app knows where to begin. The first thing to be loaded, it needs little itself. */
export function SplashImageScreen() {
  return (
    <View style={styles.screen}>
      <Image
        source={brand}
        // In the browser a picture is empty at first, also one that has just been seen.
        defaultSource={brand}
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
