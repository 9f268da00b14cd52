import type { Reveal } from './types';

const reveal: Reveal = (element) => {
  // In the browser a view's handle is its element.
  if (element instanceof HTMLElement) element.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
};

export const useReveal = () => reveal;
