import { notices } from '@/platform/notices/notices';
import { createSimulatedOpener } from './simulated';

export const opener = createSimulatedOpener((url) => {
  // Under automation the address is only recorded, so that a journey never leaves the machine.
  if (navigator.webdriver) return;
  if (/^(https?|mailto|tel):/i.test(url)) window.open(url, '_blank', 'noopener');
  else notices.toast({ text: `A phone would now open ${url}`, duration: 'long' });
});
