import type { OpenParams } from './common';

export type WebParams = {
  website_modal: { slug: string };
  webview_modal: { url: string; routeName?: string; showUrl?: boolean; title?: string } & OpenParams;
};
