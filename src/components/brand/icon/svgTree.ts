import { type JsxAST, type Middleware, parse } from 'react-native-svg';

type Node = Parameters<Middleware>[0];

/** What draws. Scripts, links, style sheets and embedded documents are not among them. */
const DRAWING_TAGS = new Set([
  'svg',
  'g',
  'defs',
  'symbol',
  'use',
  'path',
  'circle',
  'ellipse',
  'line',
  'polygon',
  'polyline',
  'rect',
  'text',
  'tspan',
  'linearGradient',
  'radialGradient',
  'stop',
  'clipPath',
  'mask',
  'pattern',
]);

const DRAWING_ATTRIBUTE =
  /^(id|d|points|[xy][12]?|[cdfr][xy]|r|width|height|viewBox|preserveAspectRatio|offset|opacity|color|mask|textAnchor|spreadMethod|(fill|stroke|stop|clip|font|gradient|pattern|mask)[A-Za-z]*|transform)$/;

/** Only references within the drawing itself may stay. */
const OUTSIDE_URL = /url\((?!\s*['"]?#)|\\/i;

function drawingProps(props: Node['props']) {
  const { style, ...attributes } = props;
  const all = Object.entries({ ...attributes, ...(typeof style === 'object' ? style : null) });
  return Object.fromEntries(
    all.filter(([name, value]) =>
      name === 'href' || name === 'xlinkHref'
        ? String(value).startsWith('#')
        : DRAWING_ATTRIBUTE.test(name) && !OUTSIDE_URL.test(String(value)),
    ),
  );
}

function keepDrawing(node: Node): Node {
  const holdsText = node.tag === 'text' || node.tag === 'tspan';
  const children = node.children.flatMap<Node | string>((child) => {
    if (typeof child === 'string') return holdsText ? [child] : [];
    return DRAWING_TAGS.has(child.tag) ? [keepDrawing(child)] : [];
  });
  return { ...node, props: drawingProps(node.props), children };
}

/** An SVG text from the server as a tree of plain shapes, or null when it is no drawing. */
export function svgTree(xml: string): JsxAST | null {
  try {
    const tree = parse(xml, keepDrawing);
    return tree?.tag === 'svg' ? tree : null;
  } catch {
    return null;
  }
}
