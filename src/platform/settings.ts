import { defaultSettings, LOCAL_ORIGINS, type Settings } from './default-settings';

/** The build settings. In the browser the backend writes them into the page. */
export const settings: Settings =
  (globalThis as { buildSettings?: Settings }).buildSettings ?? defaultSettings('uae', LOCAL_ORIGINS.uae);
