import dayjs from 'dayjs';

import { SCREEN_PAX_CONFIG } from '#/foundation/constants/routeNames';
import { CONSTANT_voucherDateFormat } from '#/ui/tokens/dateFormats';

import type { DateStepParams } from './GCMParams';

/** Trips and stays can begin from a week to nine months ahead. */
export const getBookableDates = () => ({
  minDate: dayjs().add(1, 'week').format(CONSTANT_voucherDateFormat),
  maxDate: dayjs().add(9, 'month').format(CONSTANT_voucherDateFormat),
});

/** The date step of hotels and resorts. */
export const getStayPeriodStep = (): DateStepParams => ({
  ...getBookableDates(),
  title: 'Select stay period',
  isRange: true,
  nextScreen: SCREEN_PAX_CONFIG,
});
