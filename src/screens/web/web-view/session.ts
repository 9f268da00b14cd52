import type { WebViewParams } from '@/navigation/params/web';
import type { PageState } from '@/platform/webView/types';
import { titleAfter } from './page';

export type Session = {
  /** What the web view was asked to load. A new attempt is a new web view. */
  request: { url: string; attempt: number };
  /** Where it has got to since. */
  page: { url: string; title: string };
  params: WebViewParams;
  loading: boolean;
  /** Outlasts the load that failed, until a retry or another page's success. */
  failed: boolean;
};

export const newSession = (url: string, params: WebViewParams): Session => ({
  request: { url, attempt: 1 },
  page: { url, title: '' },
  params,
  loading: true,
  failed: false,
});

/** Everything that changes a session. */
export function sessionChanges(setSession: (next: (session: Session) => Session) => void, routeName: string) {
  const change = (changed: (session: Session) => Partial<Session>) =>
    setSession((session) => ({ ...session, ...changed(session) }));

  const load = (url?: string) =>
    change(({ request }) => ({
      request: { url: url ?? request.url, attempt: request.attempt + 1 },
      loading: true,
      failed: false,
    }));

  return {
    load,
    reload: () => load(),
    setStatus: (status: Partial<Pick<Session, 'loading' | 'failed'>>) => change(() => status),
    setParams: (given: WebViewParams) => change(({ params }) => ({ params: { ...params, ...given } })),
    onNavigationStateChange: (state: PageState) =>
      change(({ page }) => ({ page: { url: state.url, title: titleAfter(page.title, state, routeName) } })),
  };
}

export type SessionChanges = ReturnType<typeof sessionChanges>;
