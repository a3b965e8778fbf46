/*
 * Ties each family name that styles can ask for to its font file, as one table that the phone and
 * browser loaders share. Each weight is imported by its own path, so a new one needs both an
 * import here and an entry below.
 */
import { Changa_200ExtraLight } from '@expo-google-fonts/changa/200ExtraLight';
import { Changa_300Light } from '@expo-google-fonts/changa/300Light';
import { Changa_400Regular } from '@expo-google-fonts/changa/400Regular';
import { Changa_500Medium } from '@expo-google-fonts/changa/500Medium';
import { Changa_600SemiBold } from '@expo-google-fonts/changa/600SemiBold';
import { Changa_700Bold } from '@expo-google-fonts/changa/700Bold';
import { Changa_800ExtraBold } from '@expo-google-fonts/changa/800ExtraBold';
import { Comfortaa_300Light } from '@expo-google-fonts/comfortaa/300Light';
import { Comfortaa_400Regular } from '@expo-google-fonts/comfortaa/400Regular';
import { Comfortaa_500Medium } from '@expo-google-fonts/comfortaa/500Medium';
import { Comfortaa_600SemiBold } from '@expo-google-fonts/comfortaa/600SemiBold';
import { Comfortaa_700Bold } from '@expo-google-fonts/comfortaa/700Bold';
import { PlusJakartaSans_200ExtraLight } from '@expo-google-fonts/plus-jakarta-sans/200ExtraLight';
import { PlusJakartaSans_300Light } from '@expo-google-fonts/plus-jakarta-sans/300Light';
import { PlusJakartaSans_400Regular } from '@expo-google-fonts/plus-jakarta-sans/400Regular';
import { PlusJakartaSans_500Medium } from '@expo-google-fonts/plus-jakarta-sans/500Medium';
import { PlusJakartaSans_600SemiBold } from '@expo-google-fonts/plus-jakarta-sans/600SemiBold';
import { PlusJakartaSans_700Bold } from '@expo-google-fonts/plus-jakarta-sans/700Bold';
import { PlusJakartaSans_800ExtraBold } from '@expo-google-fonts/plus-jakarta-sans/800ExtraBold';

/**
 * The keys are more than labels: the browser loader picks what to fetch ahead by their spelling, a
 * script's prefix and a weight after the hyphen. Left to right, `PlusJakartaSans-SemiBold` is
 * fetched ahead, but `PlusJakartaSans-ExtraBold` is not, since `Bold` must follow the hyphen
 * directly. No `Comfortaa` key starts with either script's prefix, so those faces are declared
 * there but load on use. Plain `Comfortaa` and `Comfortaa-Regular` share one file.
 */
export const fontFiles = {
  'PlusJakartaSans-ExtraLight': PlusJakartaSans_200ExtraLight,
  'PlusJakartaSans-Light': PlusJakartaSans_300Light,
  'PlusJakartaSans-Regular': PlusJakartaSans_400Regular,
  'PlusJakartaSans-Medium': PlusJakartaSans_500Medium,
  'PlusJakartaSans-SemiBold': PlusJakartaSans_600SemiBold,
  'PlusJakartaSans-Bold': PlusJakartaSans_700Bold,
  'PlusJakartaSans-ExtraBold': PlusJakartaSans_800ExtraBold,
  'Changa-ExtraLight': Changa_200ExtraLight,
  'Changa-Light': Changa_300Light,
  'Changa-Regular': Changa_400Regular,
  'Changa-Medium': Changa_500Medium,
  'Changa-SemiBold': Changa_600SemiBold,
  'Changa-Bold': Changa_700Bold,
  'Changa-ExtraBold': Changa_800ExtraBold,
  Comfortaa: Comfortaa_400Regular,
  'Comfortaa-Light': Comfortaa_300Light,
  'Comfortaa-Regular': Comfortaa_400Regular,
  'Comfortaa-Medium': Comfortaa_500Medium,
  'Comfortaa-SemiBold': Comfortaa_600SemiBold,
  'Comfortaa-Bold': Comfortaa_700Bold,
};
