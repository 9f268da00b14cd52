import { range } from 'es-toolkit';
import { editorialPhoto } from '@/mockup/data/pictures';

const headings = range(1, 7)
  .map((level) => `${'#'.repeat(level)} Heading ${level}`)
  .join('\n');

const FENCE = '```';

const sample0_official = `${headings}

---

***

**Bold**, *italic*, ~~struck through~~ and \`inline code\`.

> A quotation
>> with another inside it

- Coats
  - Wool
  - Cashmere
- Bags

1. Choose
2. Pay
3. Unwrap

${FENCE}
const total = price - discount + delivery;
${FENCE}

    An indented block

| Size | Chest | Waist |
| :--- | :---: | ----: |
| S | 84 | 66 |
| M | 88 | 70 |

[A link](https://www.ostrel.example "With a title") and a bare one: https://www.ostrel.example/faq

![A camel coat](${editorialPhoto('camel-coat')}?w=600&h=400)

(c) (r) (tm) +- ... -- --- "double quotes" and 'single quotes'`;

const EDITOR_GUIDE = {
  Files: {
    'Create a file': 'Every note is a file of its own, and starts empty.',
    'Rename a file': 'Press its name in the bar above the text.',
    'Delete a file': 'It waits in the bin for a week before it is gone.',
    'Export a file': 'Choose one of:\n\n- plain text\n- a web page\n- a printable document',
  },
  Synchronisation: {
    'Open a file': 'A note from another device opens like any other.',
    'Save a file': '> Saving needs no button: it happens as you type.',
    'Resolve a conflict': 'Both versions are kept side by side until you choose.',
  },
  Publication: {
    'Publish a file': 'A published note gets an address that anyone can read.',
    'Update a publication': 'Changes go out only when you ask for it.',
    'Withdraw a publication': '> The address stops working at once.',
  },
  Help: { 'Ask a question': 'Most answers are in [the help pages](https://www.ostrel.example/faq).' },
};

const sample1 = [
  '# Welcome to the editor',
  'This note is a tour. Change it as you like: **nothing here can break**.',
  ...Object.entries(EDITOR_GUIDE).flatMap(([chapter, topics]) => [
    `# ${chapter}`,
    ...Object.entries(topics).map(([topic, text]) => `## ${topic}\n\n${text}`),
  ]),
].join('\n\n');

const sample2 = `${headings}

**Stars** and __underscores__ make bold; *stars* and _underscores_ make italic.

* A star
+ A plus

1. First
1. Second

| Left | Right |
| --- | --- |
| a | b |

${FENCE}
a block of code
${FENCE}

> A quotation

[A link](https://www.ostrel.example), <https://www.ostrel.example/faq>, <b>bold</b>, <i>italic</i><br>and a break.`;

const sample3 = `# HTML inside Markdown

<h1>First level</h1>
<h2>Second level</h2>
<h3>Third level</h3>
<p>A paragraph with <b>bold</b>, <strong>strong</strong>, <i>italic</i> and <s>struck-through</s> words.</p>
<ul><li>Silk</li><li>Linen</li></ul>
<ol><li>Wash cold</li><li>Dry flat</li></ol>`;

const sample4 = `Cut from **double-faced cashmere**, this coat falls in one long line from a soft shoulder. It has no
lining and needs none: every seam is **split and closed by hand**, so the inside is as clean as the outside. Wear it
open over tailoring, or belt it and let it stand in for a dress.

## Details

- **Material:** 100% cashmere
- **Fit:** relaxed, true to size
- **Fastening:** a detachable belt
- **Care:** dry clean only
- **Origin:** made in Italy`;

const sample5 = `Płaszcz z **dwustronnego kaszmiru** opada jedną długą linią od miękko skrojonych ramion. Nie ma
podszewki i jej nie potrzebuje: każdy szew został **rozdzielony i zamknięty ręcznie**, więc wnętrze wygląda równie
czysto jak wierzch. Noś go rozpiętego do garnituru albo przewiąż paskiem i załóż zamiast sukienki.

## Szczegóły

- **Materiał:** 100% kaszmir
- **Krój:** swobodny, zgodny z rozmiarem
- **Zapięcie:** odpinany pasek
- **Pielęgnacja:** wyłącznie czyszczenie chemiczne
- **Pochodzenie:** wyprodukowano we Włoszech`;

export const markdownSamples = { sample0_official, sample1, sample2, sample3, sample4, sample5 };
