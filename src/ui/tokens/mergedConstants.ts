import { envConfig } from '#/foundation/config/envConfig';
import { analyticsEvents } from '#/foundation/constants/analyticsEvents';
import { appConstants } from '#/foundation/constants/appConstants';
import { deviceErrorTexts } from '#/foundation/constants/deviceErrorTexts';
import { apiEndpoints } from '#/foundation/constants/endpoints';
import { uiTexts } from '#/foundation/constants/uiTexts';

import { legacyPalette } from './colors';
import { fontConstants } from './fonts';
import { imageConstants } from './imageConstants';
import { layoutConstants } from './layout';

/** All tables in one. It loads every picture of the app: prefer the table that holds what you need. */
export const mergedConstants = {
  ...apiEndpoints,
  ...legacyPalette,
  ...fontConstants,
  ...imageConstants,
  ...envConfig,
  ...analyticsEvents,
  ...layoutConstants,
  ...uiTexts,
  ...deviceErrorTexts,
  ...appConstants,
};
