import { Image, StyleSheet, View } from 'react-native';

/** Seen until the app knows where to begin. The first thing to be loaded, it needs little itself. */
export function SplashImageScreen() {
  return (
    <View style={styles.screen}>
      <Image
        source={require('#assets/images/backgrounds/splash.png')}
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
