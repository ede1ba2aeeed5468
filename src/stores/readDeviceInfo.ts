import { storeRegistry } from '#/foundation/navigation/storeRegistry';
import {
  describeDevice,
  getAppVersion,
  getBuildNumber,
  getCarrier,
  getInstallReferrer,
  getLastUpdateTime,
  getUniqueId,
} from '#/platform/device/deviceFacts';

/** The phone and the app as the back end knows them. What the phone doesn't tell is empty. */
export interface DeviceDetails {
  readonly buildNumber: string;
  readonly versionNumber: string;
  readonly carrier: string;
  readonly deviceId: string;
  readonly deviceName: string;
  /** The address of this device for push messages. */
  readonly deviceToken: string;
  readonly deviceType: string;
  readonly installReferer: string;
  /** In milliseconds. */
  readonly lastUpdateTime: number | '';
  readonly manufacturer: string;
  readonly model: string;
  readonly systemName: string;
}

export async function readDeviceInfo(): Promise<DeviceDetails> {
  const { name, kind, maker, model, systemName } = describeDevice();
  return {
    buildNumber: getBuildNumber(),
    versionNumber: getAppVersion(),
    carrier: await getCarrier(),
    deviceId: await getUniqueId(),
    deviceName: name,
    deviceToken: storeRegistry.appState.pushTokens.deviceToken,
    deviceType: kind,
    installReferer: await getInstallReferrer(),
    lastUpdateTime: (await getLastUpdateTime()) || '',
    manufacturer: maker,
    model,
    systemName,
  };
}
