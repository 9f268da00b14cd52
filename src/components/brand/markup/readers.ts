import { stripTags } from '@/utils/text/stripTags';
import { readHtml } from './readHtml';
import { readMarkdown } from './readMarkdown';

/** Loaded as one: the bundler would move a parser that separate loads share into the start-up code. */
export const readers = { readHtml, readMarkdown, stripTags };
