/*
 * Gives out one shared object, made on first access, with the edition's flags and a changeable
 * `environment`.
 */
import { isDev, isKSA } from '@/constants/edition';

let instance: AppManager | undefined;

export class AppManager {
  static get sharedInstance() {
    instance ??= new AppManager();
    return instance;
  }

  private constructor() {}

  environment = 'dev';

  readonly isDev = isDev;
  readonly isKSA = isKSA;
}
