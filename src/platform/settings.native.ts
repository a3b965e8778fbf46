/*
 * Takes the settings from the `extra` part of the Expo config built into the app.
 */
import Constants from 'expo-constants';
import type { Settings } from './default-settings';

export const settings: Settings = Constants.expoConfig?.extra?.settings;
