/*
 * Fills the API layer's ports with the mock data loaders, the start-up checklist and an alert. The
 * functions handed over do their work when they are called, not when they are provided.
 */
import { apiHost, fakeApiLoader } from '@/api/ports';
import { openAlert } from '@/components/modals/modalApi';
import { isStagingEligibleUser } from '@/links/updates/codePushHelper';
import { initChecklist } from '@/navigation/initChecklist';
import { fakeServerState } from '@/store/ports';
import { setGlobalMe } from '@/utils/log/debug';

/**
 * The dynamic import keeps the mock module unloaded until a fake API or a seed is asked for.
 */
const loadMockData = async () => (await import('@/mockup/connect')).connectMockData();

export function provideApiPorts() {
  fakeApiLoader.provide(async () => (await loadMockData()).fakeApi);
  fakeServerState.provide({ seed: async (restored) => (await loadMockData()).seedFakeServer(restored) });
  setGlobalMe(initChecklist, 'initChecklist');
  apiHost.provide({
    markReady: (status) => initChecklist.mark('api', status),
    isStagingEligibleUser,
    showMarkdownAlert: (title, markdown) =>
      openAlert(title, markdown, undefined, { props: { asMarkdown: true } }),
  });
}
