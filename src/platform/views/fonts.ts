import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';
import { layoutDirection } from '../device/layout-direction';
import { fontFiles } from './font-files';

const EVERYDAY_WEIGHTS = /-(Regular|Medium|SemiBold|Bold)$/;

// All faces are declared, but only the everyday ones of this run's script are fetched ahead.
function loadFonts() {
  const script = layoutDirection.isRTL ? 'Changa' : 'PlusJakartaSans';
  const loads = Object.entries(fontFiles).map(([family, file]) => {
    const face = new FontFace(family, `url("${Asset.fromModule(file).uri}")`, { display: 'swap' });
    document.fonts.add(face);
    return family.startsWith(script) && EVERYDAY_WEIGHTS.test(family) ? face.load() : undefined;
  });
  return Promise.allSettled(loads);
}

/** True once the typefaces have loaded or failed. */
export function useFontsReady(): boolean {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    loadFonts().then(() => setReady(true));
  }, []);
  return isReady;
}
