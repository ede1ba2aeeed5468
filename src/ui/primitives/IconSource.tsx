import { isValidElement, type ReactElement } from 'react';

import { Icon, type IconProps } from './Icon';
import type { IconName } from './iconNames';

/** An icon given to a component: its name, or a drawing of the caller's own. */
export type IconSource = IconName | ReactElement;

export function drawIcon(icon: IconSource | undefined, props: Partial<IconProps>) {
  return !icon || isValidElement(icon) ? icon : <Icon {...props} name={icon as IconName} />;
}
