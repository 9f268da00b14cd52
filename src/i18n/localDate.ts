import dayjs, { type ConfigType } from 'dayjs';
import 'dayjs/locale/de';
import 'dayjs/locale/es';
import 'dayjs/locale/pl';
import 'dayjs/locale/pt';
import 'dayjs/locale/ru';
import 'dayjs/locale/zh-cn';
import { getLangForDateLibrary } from './serviceLangs';

/** A date that writes the names of months and weekdays in the app's language. */
export const localDate = (date: ConfigType) => dayjs(date).locale(getLangForDateLibrary());
