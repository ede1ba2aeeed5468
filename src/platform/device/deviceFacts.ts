import NetInfo from '@react-native-community/netinfo';
import type { NetInfoCellularState } from '@react-native-community/netinfo';
import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';

/** Survives reinstallations; empty when the phone gives none. */
export async function getUniqueId(): Promise<string> {
  return Application.getAndroidId() || '';
}

export function getAppVersion(): string {
  return Application.nativeApplicationVersion ?? '';
}

export function getBuildNumber(): string {
  return Application.nativeBuildVersion ?? '';
}

export function getPlatformName(): string {
  return 'android';
}

export interface DeviceDescription {
  name: string;
  kind: string;
  maker: string;
  model: string;
  systemName: string;
}

export function describeDevice(): DeviceDescription {
  return {
    name: Device.deviceName ?? '',
    kind: Device.deviceType === Device.DeviceType.TABLET ? 'Tablet' : 'Handset',
    maker: Device.manufacturer ?? '',
    model: Device.modelName ?? '',
    systemName: Device.osName ?? '',
  };
}

/** The mobile network's name, also while the phone uses another network. */
export async function getCarrier(): Promise<string> {
  const { details } = (await NetInfo.fetch('cellular')) as NetInfoCellularState;
  return details.carrier ?? '';
}

/** Empty where the app didn't come from a store that tells. */
export async function getInstallReferrer(): Promise<string> {
  return Application.getInstallReferrerAsync().catch(() => '');
}

/** In milliseconds; 0 when unknown. */
export async function getLastUpdateTime(): Promise<number> {
  return (await Application.getLastUpdateTimeAsync()).getTime();
}

/** A language tag such as "en-IN". */
export function getLanguageTag(): string {
  return getLocales()[0].languageTag;
}

/** The country that the device is set to, such as "IN"; empty when unknown. */
export function getRegionCode(): string {
  return getLocales()[0].regionCode ?? '';
}
