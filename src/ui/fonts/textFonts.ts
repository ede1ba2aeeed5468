import { FontDisplay, useFonts } from 'expo-font';
import { Platform } from 'react-native';

// Each face by its own file: the package's index would put all twelve into the app.
export const textFonts = {
  'SourceSansPro-Regular': {
    uri: require('@expo-google-fonts/source-sans-pro/SourceSansPro_400Regular.ttf') as number,
    display: FontDisplay.SWAP,
  },
  'SourceSansPro-SemiBold': {
    uri: require('@expo-google-fonts/source-sans-pro/SourceSansPro_600SemiBold.ttf') as number,
    display: FontDisplay.SWAP,
  },
};

/**
 * Loads the text faces and tells whether text may be drawn. Android keeps the face that a text was first drawn
 * with, so the app waits there; a browser swaps the face in when it has come.
 */
export function useTextFonts(): boolean {
  const [isLoaded, error] = useFonts(textFonts);
  return isLoaded || Boolean(error) || Platform.OS === 'web';
}
