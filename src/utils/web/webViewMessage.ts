/*
 * Unpacks a message posted by a page in a web view and logs it. Parsing returns a record in both
 * outcomes, with the error text set on failure, so the logging half branches on that field and
 * needs no try of its own.
 */
import { recordOf } from '@/utils/data/conversions';
import { type AnyRecord, isArray, isObject, isString } from '@/utils/data/typeTests';
import { Logger } from '@/utils/log/logger';

export type WebViewMessageEvent = { nativeEvent: { data: string; url?: string } };

export type WebViewMessage = {
  /** The raw text that the page posted. */
  data: string;
  /** The event's other fields, such as the page's address. */
  params: AnyRecord & { url?: string };
  type?: string;
  msg?: unknown;
  msgs?: unknown[];
  /** Set when the text is not JSON. */
  error?: string;
  is_event: boolean;
};

export function destructureWebViewMessage({ nativeEvent }: WebViewMessageEvent): WebViewMessage {
  const { data, ...params } = nativeEvent;
  try {
    const posted: unknown = JSON.parse(data);
    const fields = recordOf(posted);
    const type = isString(fields.type) ? fields.type : undefined;
    // A single message becomes a list of one, so msg is the first entry in either form. Without a
    // message the list is [undefined].
    const msgs = isArray(fields.msg) ? fields.msg : [fields.msg];
    return { data, params, type, msg: msgs[0], msgs, is_event: type === 'event' };
  } catch (error) {
    Logger.error({ raw_data: data });
    return { data, params, error: String(error), is_event: false };
  }
}

export function logWebViewMessage(event: WebViewMessageEvent) {
  const { error, type = 'message', msg, msgs = [], params } = destructureWebViewMessage(event);
  // The raw text was already logged where parsing failed, so only the reason is added here.
  if (error) {
    Logger.error(error);
    return;
  }
  const log = Logger.clog[type === 'warn' || type === 'error' ? type : 'info'];
  // An object in first place moves to the extra arguments behind an empty head, because the
  // template below would flatten it to '[object Object]'.
  const [head = '', ...others] = isObject(msg) ? ['', ...msgs] : msgs;
  Logger.clog.important('Message from WebView:');
  log(`[${type.toUpperCase()}] ${head}`, ...others);
  Logger.clog.info('', params);
}
