import { os } from '@/platform/os/os';

/** Some Android phones measure a text too narrow and clip its last letter; a hair space takes the cut. */
export const withHairSpace = (text: string) => (os.isAndroid && text ? `${text}\u200A` : text);
