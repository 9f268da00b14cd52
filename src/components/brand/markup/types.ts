/** What surrounds a piece of content: its elements, outermost first, and the address of its link. */
export type Context = {
  tags: readonly string[];
  href?: string;
  align?: 'left' | 'center' | 'right' | 'justify';
};

export type Span = Context & { key: number; text: string };

/** A document reduced to what the app draws. It holds no markup, so nothing in it can run. */
export type Block = { key: number } & (
  | { kind: 'text'; context: Context; spans: Span[] }
  | { kind: 'box'; tag: string; blocks: Block[] }
  | { kind: 'item'; number?: number; blocks: Block[] }
  | { kind: 'image'; src: string; alt: string; width?: number; href?: string }
);
