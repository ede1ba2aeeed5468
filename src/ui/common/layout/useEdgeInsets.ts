import { use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

const none = { top: 0, right: 0, bottom: 0, left: 0 };

/** How far the system's bars reach over the app, which is drawn under them. */
export const useEdgeInsets = () => use(SafeAreaInsetsContext) ?? none;
