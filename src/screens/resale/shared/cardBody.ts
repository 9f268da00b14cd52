import { css } from '@/styles/css';
import { noPaddingH } from '@/styles/fragments';
import { em } from '@/styles/units';

const { container, button_container } = css.psr_main_screen;

/** What a folding card shows below its header. */
export const cardBody = { ...container, ...button_container, ...noPaddingH, rowGap: em(1) };
