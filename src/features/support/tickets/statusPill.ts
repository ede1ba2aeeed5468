import type { InfoPillProps } from './InfoPill';

export const statusPill = (isClosed: boolean): InfoPillProps =>
  isClosed
    ? { info: 'Closed', infoColor: 'textMuted', infoBackgroundColor: 'divider' }
    : { info: 'Open', infoColor: 'brand', infoBackgroundColor: 'brandTint' };
