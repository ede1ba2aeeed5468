import { theme } from '#/ui/tokens/colors';

export const HUNT_BACKGROUND = 'purple009';

/** The login's colours during a hunt: light ones, because its logo and back arrow are dark. */
export const huntLoginLook = {
  backgroundGradient: [theme.colors.accent002, theme.colors.surface],
  textColor: theme.colors.purple010,
} as const;
