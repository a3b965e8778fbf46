/** Why a picture has not come, which its own failure does not say. Nothing, where its server cannot be asked. */
export const askForPicture = (uri: string) => fetch(uri, { method: 'HEAD' }).catch(() => undefined);
