import { AppFrame } from '#/platform/display/AppFrame';

import { App } from './App';

export function AppRoot() {
  return (
    <AppFrame>
      <App />
    </AppFrame>
  );
}
