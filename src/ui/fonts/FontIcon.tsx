import { createIconSet } from './createIconSet';
import { ostrelIconSelection } from './ostrelIconSelection';

/** Draws an icon of the app's own icon font. */
export const FontIcon = createIconSet(ostrelIconSelection);
