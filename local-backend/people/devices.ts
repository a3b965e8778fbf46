import type { StoredAlert } from '../../src/network/operations/alerts.ts';

export type Device = {
  pushToken: string;
  /** 1 for English, 2 for Arabic, once the user has chosen. */
  languageId?: number;
  /** Oldest first. */
  alerts: StoredAlert[];
};

/** The phones that have called. Saved-search alerts belong to them, not to an account. */
export class Devices {
  readonly #byId = new Map<string, Device>();
  #lastAlertId = 0;

  /** The device with this id, known from now on by its latest push token too. */
  register(deviceId: string, pushToken: string): Device {
    const device = this.#byId.get(deviceId) ?? { pushToken, alerts: [] };
    if (pushToken) device.pushToken = pushToken;
    this.#byId.set(deviceId, device);
    return device;
  }

  byPushToken(pushToken: string) {
    return pushToken ? [...this.#byId.values()].find((device) => device.pushToken === pushToken) : undefined;
  }

  addAlert(device: Device, search: Omit<StoredAlert, 'criteriaId'>) {
    const alert = { ...search, criteriaId: ++this.#lastAlertId };
    device.alerts.push(alert);
    return alert;
  }
}
