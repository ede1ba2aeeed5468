import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { ModalRoute } from '#/foundation/links/modalRoutes';

import { returnToOpenRoute } from '#/foundation/navigation/returnToOpenRoute';
import { modalRoutes } from './routes';

const Stack = createNativeStackNavigator();

/** What the screens are opened with, as far as they can't do without. */
const modalStackData: Partial<Record<ModalRoute, object>> = {
  PDFViewerScreen: { pdfUri: '' },
  FeedbackPrompt: { identifier: '' },
};

export function ModalStackNavigator() {
  return (
    <Stack.Navigator UNSTABLE_router={returnToOpenRoute} screenOptions={{ headerShown: false }}>
      {Object.entries(modalRoutes).map(([name, route]) => (
        <Stack.Screen key={name} name={name} initialParams={modalStackData[name as ModalRoute]} {...route} />
      ))}
    </Stack.Navigator>
  );
}
