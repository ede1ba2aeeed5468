/*
 * Takes the splash picture from the app's bundled assets, as an image source.
 */
import type { ImageURISource } from 'react-native';

export const splashPicture: number | ImageURISource = require('#assets/images/backgrounds/splash.png');
