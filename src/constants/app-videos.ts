/** Made by `tools/video.ts`. */
export const SELL_VIDEO = require('../assets/videos/Rovendix_video.mp4');
