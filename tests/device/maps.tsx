/*
 * Draws the map and its markers as plain views.
 */
import { View } from 'react-native';

export const PROVIDER_GOOGLE = 'google';
export const Marker = View;
export default View;
