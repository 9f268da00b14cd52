// Draws the files under assets/ anew: `npm run art`, or `npm run art -- icons` for the icons alone.
import { makeIcons } from './art/icons.mjs';
import { makePictures } from './art/pictures.mjs';

makeIcons();
if (!process.argv.includes('icons')) await makePictures();
