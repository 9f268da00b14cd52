import { snakeCase } from 'es-toolkit';
import { em } from '@/styles/units';

const JUMP_MS = 999;

export const sectionId = (label: string) => snakeCase(label);

/** The sections whose id holds one of the query's words, in the order of the page. */
export function suggestSections(labels: string[], query: string) {
  const words = query.toLowerCase().match(/[a-z0-9]+/g) ?? [];
  return labels
    .map((label) => ({ id: sectionId(label), name: label, str: label }))
    .filter(({ id }) => words.some((word) => id.replaceAll('_', '').includes(word)));
}

type Views = { scrollContent(y: number): void; scrollBar(x: number): void; highlight(id: string): void };

/** Keeps the page and its section bar in step. */
export class SectionScroller {
  private readonly sections = new Map<string, { y: number; height: number }>();
  private readonly chips = new Map<string, number>();
  private default_scroll_to?: string;
  private default_scroll_to2?: string;
  private jump?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly ids: string[],
    first: string,
    private readonly views: Views,
  ) {
    this.default_scroll_to = first;
    this.default_scroll_to2 = first;
  }

  /** Added up from the heights: a browser reports a view's new size, but not that its neighbour has pushed it down. */
  private offsets() {
    const offsets = new Map<string, number>();
    let next: number | undefined;
    for (const id of this.ids) {
      const layout = this.sections.get(id);
      if (!layout) break;
      next ??= layout.y;
      offsets.set(id, Math.floor(next));
      next += layout.height;
    }
    return offsets;
  }

  onSectionLayout(id: string, layout: { y: number; height: number }) {
    this.sections.set(id, layout);
    const first = this.default_scroll_to;
    if (!first || !this.offsets().has(first)) return;
    this.default_scroll_to = undefined;
    this.scrollTo(first, true);
  }

  onChipLayout(id: string, { x }: { x: number }) {
    this.chips.set(id, Math.floor(x));
    if (this.default_scroll_to2 !== id) return;
    this.default_scroll_to2 = undefined;
    this.showChip(id);
  }

  /** The jump's own scroll events leave the highlight alone. */
  scrollTo(id: string, withBar = false) {
    clearTimeout(this.jump);
    this.jump = setTimeout(() => {
      this.jump = undefined;
    }, JUMP_MS);
    this.views.scrollContent(Math.max((this.offsets().get(id) ?? 0) - em(), 0));
    if (withBar) this.updateNav(id);
  }

  updateNavigationItem(scrolled: number, visibleHeight: number) {
    if (this.jump !== undefined) return;
    const sections = [...this.offsets()];
    const middle = scrolled + visibleHeight / 2;
    const next = sections.find(([, offset]) => offset > scrolled);
    if (!next) return;
    const current = next[1] < middle ? next : sections.findLast(([, offset]) => offset < middle);
    if (current) this.updateNav(current[0]);
  }

  stop() {
    clearTimeout(this.jump);
  }

  private showChip(id: string) {
    this.views.scrollBar(Math.max((this.chips.get(id) ?? 0) - em(), 0));
  }

  private updateNav(id: string) {
    // The bar is drawn anew after a search, and then finds this chip again.
    this.default_scroll_to2 = id;
    this.showChip(id);
    this.views.highlight(id);
  }
}
