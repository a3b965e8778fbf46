import { memo } from 'react';
import { CustomImage } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';

// A cell that is reused for another car keeps most of its pictures, and they are its dearest parts to draw.
export const KeptImage = memo(CustomImage);
export const KeptIcon = memo(Icon);
