import { createStack } from '#/ui/navigation/createStack';

import { allRoutes } from './allRoutes';

const ModalStack = createStack(allRoutes.modal);

export function ModalStackNavigator() {
  return <ModalStack />;
}
