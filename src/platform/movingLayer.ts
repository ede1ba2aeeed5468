import type { ViewStyle } from 'react-native';

/** The style of what moves with a finger. A phone knows by itself that such a view needs no new drawing. */
export const movingLayer: ViewStyle = {};
