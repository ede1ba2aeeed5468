import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { styleNames } from './styleNames';
import { useTheme } from './ThemeProvider';
import { toBoxShadow } from './toBoxShadow';

type Values = Record<string, unknown>;
type Colors = Readonly<Record<string, string>>;

const LIVE_ROLES: Record<string, string | undefined> = { alert: 'assertive', status: 'polite' };

/**
 * Turns the props of a primitive into those of the native element: style values move into `style`, and colour names
 * become colours. Of several layers the later ones win; a value left undefined leaves the earlier one as it is.
 */
export function useNativeProps(...layers: object[]): { style: TextStyle } {
  const { colors } = useTheme();
  const style: Values = {};
  const native: Values = { style };
  for (const layer of layers) addLayer(layer as Values, native, style, colors);
  if (style.shadowRadius !== undefined) unifyShadow(style);
  const live = native['aria-live'] ?? LIVE_ROLES[native.role as string];
  // Android speaks no role, and needs a view to speak from. React Native's text doesn't know `aria-live`.
  if (live) Object.assign(native, { accessibilityLiveRegion: live, collapsable: false });
  return native as { style: TextStyle };
}

function unifyShadow(style: Values) {
  style.boxShadow ??= toBoxShadow(style);
  for (const name of ['shadowColor', 'shadowOffset', 'shadowOpacity', 'shadowRadius', 'elevation'])
    delete style[name];
}

function addLayer(layer: Values, native: Values, style: Values, colors: Colors) {
  // A line height belongs to the font size that it came with.
  if (layer.fontSize !== undefined) style.lineHeight = undefined;

  for (const name in layer) {
    const value = layer[name];
    if (value === undefined || name === 'style') continue;
    if (name in styleNames) style[name] = typeof value === 'string' ? (colors[value] ?? value) : value;
    else native[name] = value;
  }

  if (layer.style) addLayer(StyleSheet.flatten(layer.style as StyleProp<Values>), native, style, colors);
}
