import { logData } from '@/helpers/debug-helpers';
import { ApiService } from '@/network/api-service';

export class AlertsManager {
  private readonly service = ApiService.sharedInstance;

  /** The device's saved alerts, oldest first. `updateFcm` has the backend renew its record of the push token. */
  async fetchAlerts(updateFcm = false) {
    try {
      const response = await this.service.getAlertsForCurrentDevice(updateFcm);
      if (!response) throw new Error('The reply holds no list of alerts');
      logData('saved alerts', response.status);
      return response.status === 'success' ? (response.criterias ?? []) : [];
    } catch (error) {
      logData('saved alerts', error);
      throw error;
    }
  }
}
