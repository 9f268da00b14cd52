/*
 * Ties two web routes to separate screens that are imported on demand; only the website route sets
 * a title.
 */
import type { ScreenTable } from './types';

export const webScreens = {
  website_modal: {
    load: async () => (await import('@/screens/web/website/WebsiteScreen')).WebsiteScreen,
    options: () => ({ topBar: { title: { text: '' } } }),
  },
  webview_modal: {
    load: async () => (await import('@/screens/web/web-view/WebViewScreen')).WebViewScreen,
  },
} satisfies ScreenTable;
