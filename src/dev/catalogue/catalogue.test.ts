/*
 * Checks how section labels become ids and search results, how the scroller moves the page and the
 * bar, and how the sample order grows. The scroller test is one sequence on one object, so its
 * later expectations rest on the layouts and calls before them.
 */
import { em } from '@/styles/units';
import { fakeOrderData } from './data/fakeOrderData';
import { SectionScroller, sectionId, suggestSections } from './sectionScroller';

test('sections are found by any word of the query', () => {
  const labels = ['<TextBadge />', 'PSR Form', 'Form (420px)', 'TwoButtons'];
  // Signs vanish, words inside a joined name are split and everything is lowered, so `Form
  // (420px)` gives `form_420_px`.
  expect(labels.map(sectionId)).toEqual(['text_badge', 'psr_form', 'form_420_px', 'two_buttons']);
  expect(suggestSections(labels, ' Form, twobut').map(({ name }) => name)).toEqual(labels.slice(1));
});

test('the page opens at its first section, and the bar follows the scroll once the jump is over', () => {
  jest.useFakeTimers();
  const views = { scrollContent: jest.fn(), scrollBar: jest.fn(), highlight: jest.fn() };
  const scroller = new SectionScroller(['a', 'b', 'c'], 'b', views);
  // Layouts arrive last section first. The target `b` lies below `a`, so its offset needs the
  // height of `a`: 1000 + 50 = 1050, less one `em()`.
  for (const id of ['c', 'b', 'a']) scroller.onSectionLayout(id, { y: 50, height: 1000 });
  expect(views.scrollContent.mock.calls).toEqual([[1050 - em()]]);

  const highlightAt = (scrolled: number) => {
    scroller.updateNavigationItem(scrolled, 800);
    // Reads the latest highlight, so an update that makes no call repeats the earlier id.
    return views.highlight.mock.lastCall?.[0];
  };
  expect(highlightAt(100)).toBe('b');
  jest.advanceTimersByTime(999);
  expect([100, 700, 1100, 100, 2500].map(highlightAt)).toEqual(['a', 'b', 'b', 'a', 'a']);

  // A taller `a` moves what follows: `c` is now at 1500 + 1000 + 50 = 2550.
  scroller.onSectionLayout('a', { y: 50, height: 1500 });
  scroller.scrollTo('c');
  expect(views.scrollContent).toHaveBeenLastCalledWith(2550 - em());
  jest.useRealTimers();
});

test('the sample order gains a step at each point', () => {
  const steps = [1, 2, 3].map((point) => fakeOrderData.orderAtPoint(point).timeline);
  expect(steps).toMatchObject([2, 3, 4].map((length) => ({ statuses: { length } })));
});
