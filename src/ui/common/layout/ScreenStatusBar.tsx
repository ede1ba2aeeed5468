import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';

/**
 * The look of the system's signs over one screen. It follows the focus in a component of its own, so that a screen isn't
 * drawn again when another opens above it.
 */
export const ScreenStatusBar = ({ style }: { style: 'light' | 'dark' }) =>
  useIsFocused() && <StatusBar style={style} />;
