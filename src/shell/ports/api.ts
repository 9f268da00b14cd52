import { apiHost } from '@/api/ports';
import { openAlert } from '@/components/modals/modalApi';
import { isStagingEligibleUser } from '@/links/updates/codePushHelper';
import { initChecklist } from '@/navigation/initChecklist';
import { setGlobalMe } from '@/utils/debug';

export function provideApiPorts() {
  setGlobalMe(initChecklist, 'initChecklist');
  apiHost.provide({
    markReady: (status) => initChecklist.mark('api', status),
    isStagingEligibleUser,
    showMarkdownAlert: (title, markdown) =>
      openAlert(title, markdown, undefined, { props: { asMarkdown: true } }),
  });
}
