/*
 * Collects Markdown texts that exercise a renderer, from a tour of the whole notation to ordinary
 * product descriptions. Each sample is a single string, put together when the module loads; the
 * first and the third share the generated headings, and the second is built from a nested guide
 * object. Inside the template literals line breaks, blank lines and leading spaces are part of the
 * Markdown, so reindenting the source or joining its lines can change what is drawn.
 */
import { range } from 'es-toolkit';
import { editorialPhoto } from '@/mockup/data/pictures';

/**
 * `range` leaves out its end, so this gives levels 1 to 6, all that Markdown has: `# Heading 1`
 * down to `###### Heading 6`. A single line break between them is enough, since each such heading
 * ends with its line.
 */
const headings = range(1, 7)
  .map((level) => `${'#'.repeat(level)} Heading ${level}`)
  .join('\n');

/**
 * Three backticks written directly in a template literal would have to be escaped one by one,
 * because a bare backtick ends the literal. Inserting them from a plain string keeps the samples
 * readable.
 */
const FENCE = '```';

/**
 * Some marks are escaped for TypeScript and not for Markdown: a backtick has a backslash before it
 * so that the literal goes on, and `\\*` reaches the renderer as `\*`, which then shows a plain
 * star. The two list lines numbered 41 and 1 should be drawn as 41 and 42, since a Markdown list
 * takes just its first number from the text. The block indented by four spaces needs the blank
 * line before it, or its lines would not count as code. The address of `[returns]` is looked up by
 * that name, so link and definition must change together.
 */
const sample0_official = `${headings}

## Rules

Three dashes, stars or underscores on a line of their own draw a rule across the page.

---

***

___

## Emphasis

**Bold**, *italic*, ~~struck through~~ and \`inline code\`. The marks nest, so a phrase can be ***bold and
italic*** at once, or **bold with *one word* leaning**. A backslash keeps a mark as it is: \\*no emphasis\\*.

## Quotations

> A quotation runs on for as long as its lines begin with the mark, and wraps like any other paragraph when it is
> wider than the screen.
>> It can hold another,
>>> and that one a third.

## Lists

An item that is indented belongs to the one above it.

- Coats
  - Wool
  - Cashmere
    - Double-faced
    - Brushed
- Bags, with a description long enough to wrap, which shows how the second line hangs under the first
- Shoes

1. Choose
2. Pay
3. Unwrap

A list counts on from its first number, whatever the later ones say:

41. Try it on
1. Keep it, or send it back

## Code

Nothing inside a block is read as a mark, and its blanks are kept.

${FENCE}
function total({ price, discount, delivery }) {
  return price - discount + delivery; // **not bold**
}
${FENCE}

    An indented block
    of two lines

## Tables

The colons of the second row align a column to the left, the centre or the right.

| Size | Chest | Waist |
| :--- | :---: | ----: |
| S | 84 | 66 |
| M | 88 | 70 |
| L | 92 | 74 |
| XL | 98 | 80 |

## Links

[A link](https://www.ostrel.example "With a title") and a bare one: https://www.ostrel.example/faq

A link can also [name its address][returns] and give it further down, which keeps a long paragraph readable.

[returns]: https://www.ostrel.example/faq "Returns"

## Pictures

A picture is a link with an exclamation mark before it. Its text is read out to those who cannot see it.

![A camel coat](${editorialPhoto('camel-coat')}?w=600&h=400)

## Typography

These are typed with plain keys and drawn as the proper signs, dashes and quotation marks:

(c) (r) (tm) +- ... -- --- "double quotes" and 'single quotes'`;

/**
 * Chapters hold topics, and topics hold Markdown, in the order in which they will appear. Both
 * levels of keys become headings, so they are visible text and not mere identifiers. A body may
 * hold several blocks: `\n\n` closes the quotation that opens some of them, or sets the closing
 * list of the export topic apart from its paragraph.
 */
const EDITOR_GUIDE = {
  Files: {
    'Create a file':
      'Every note is a file of its own, and starts empty. Press the plus sign above the list and begin to type: the first line becomes its name until you give it another. A new note lands in the folder that is open at the time, so a buyer who keeps one folder for each season never has to sort anything afterwards. There is no limit to how many a folder holds.',
    'Rename a file':
      'Press its name in the bar above the text, type the new one and confirm. Links from other notes follow the change by themselves, because they point to the note and not to its name. Two notes of one folder cannot share a name; the editor adds a number to the later one, which you can replace whenever a better name comes to mind.',
    'Delete a file':
      'It waits in the bin for a week before it is gone. Until then it can be put back from any of your devices, with its history and its place in the folder. Deleting a folder moves all that it holds to the bin in one piece, and restoring the folder brings all of it back. Emptying the bin by hand is the only step that cannot be undone.',
    'Export a file':
      'An export is a copy, so later changes to the note do not reach it. Pictures are packed into the copy, and links keep their addresses. A whole folder can be exported too, and then arrives as one archive with a file for every note and a list of contents at its head. Choose one of:\n\n- plain text\n- a web page\n- a printable document',
  },
  Synchronisation: {
    'Open a file':
      'A note from another device opens like any other. The list shows at once what was there the last time, and catches up in the background; a small dot marks each note that has changed since you last read it. Without a connection you can still open everything that this device has seen before, and write in it as usual.',
    'Save a file':
      '> Saving needs no button: it happens as you type.\n\nChanges are first kept on the device and then sent on, a few seconds after you pause. If the connection drops in between, they wait and go out in order when it returns. The line under the name of the note tells when it last reached the server, and turns grey while something is waiting.',
    'Resolve a conflict':
      'Both versions are kept side by side until you choose. This only happens when the same paragraph was changed on two devices before either had heard of the other; changes to different paragraphs are simply joined. Pick the left version, the right one or both, paragraph by paragraph. What you pass over stays in the history of the note.',
  },
  Publication: {
    'Publish a file':
      'A published note gets an address that anyone can read. The address is long and cannot be guessed, and it is not listed anywhere, so only those you send it to will find the page. Readers see the text as it looks in the preview, without your comments or the history, and they need no account. Nobody but you can change it.',
    'Update a publication':
      'Changes go out only when you ask for it. You can therefore rework a published note for days, while its readers go on seeing the finished version. When the draft and the page differ, a button appears beside the name; it shows the differences first and then replaces the page. The address stays the same through every update.',
    'Withdraw a publication':
      '> The address stops working at once.\n\nThe note itself is untouched, and stays where it was in your folders. Publishing it again gives a new address, so a link that went further than you meant cannot come back to life. Copies that readers have printed or saved for themselves are, of course, beyond the reach of the editor.',
  },
  Help: {
    'Ask a question':
      'Most answers are in [the help pages](https://www.ostrel.example/faq). If yours is not, write to us from the menu and say what you were doing, what you expected and what happened instead. We never see your notes unless you attach one to the message. An answer usually comes on the same working day, in the language that you wrote in.',
  },
};

/**
 * Flattens the guide into blocks and joins them with blank lines. A chapter gives one block for
 * its heading and one for each topic, where the topic's heading and body are already joined:
 * `Files` gives 1 + 4 = 5 blocks, and the four chapters 15 in all, after the title and the
 * introduction. The blank line after a heading also lets a body that begins with `> ` open a
 * quotation on a line of its own.
 */
const sample1 = [
  '# Welcome to the editor',
  'This note is a tour. Change it as you like: **nothing here can break**. It walks through the three things that the editor does: it keeps your notes as files, it keeps those files the same on all your devices, and it turns any of them into a page that others can read. Each chapter stands by itself, so begin wherever you like. When you have finished, delete the note or keep it at hand; a fresh copy can always be had from the menu. The left half of the window holds the text as you type it, and the right half shows how it will look. On a phone the two halves take turns, and a swipe moves between them.',
  ...Object.entries(EDITOR_GUIDE).flatMap(([chapter, topics]) => [
    `# ${chapter}`,
    ...Object.entries(topics).map(([topic, text]) => `## ${topic}\n\n${text}`),
  ]),
].join('\n\n');

/**
 * Covers the second way of writing things, and cases that are easily misread. Underscores within a
 * word such as `order_status_text` must stay visible, and so must a star with spaces on both
 * sides. By the CommonMark rules a change of list mark starts a new list, so the star, the plus
 * and the dash stand in three lists, and three items that are all numbered 1 are drawn as 1, 2 and
 * 3. The last line mixes links in angle brackets with real HTML tags.
 */
const sample2 = `${headings}

**Stars** and __underscores__ make bold; *stars* and _underscores_ make italic. The two notations
mix: **bold with _italic_ inside**, and __bold with *italic* inside__. A mark in the middle of a name, as in
order_status_text, is no mark at all, and neither is a star that stands alone, as in 2 * 3.

Each of the three list marks begins a list of its own:

* A star
+ A plus
- A dash
  - with an item under it

Numbers count up by themselves:

1. First
1. Second
1. Third

| Left | Right |
| --- | --- |
| a | b |
| **bold** | _italic_ |

${FENCE}
a block of code
${FENCE}

> A quotation with **bold** and _italic_ words, long enough to run over more than one line of a phone.

[A link](https://www.ostrel.example), <https://www.ostrel.example/faq>, <b>bold</b>, <i>italic</i><br>and a break.`;

/**
 * After the first heading the text is HTML alone. No blank line parts the tags, so under
 * CommonMark they form one HTML block, and Markdown marks put between them would not be read. The
 * line breaks within a paragraph are ordinary white space in HTML; the visible break comes from
 * `<br>`. None of the tags has a class or a style, which leaves their look to the renderer.
 */
const sample3 = `# HTML inside Markdown

<h1>First level</h1>
<h2>Second level</h2>
<h3>Third level</h3>
<h4>Fourth level</h4>
<p>Descriptions that come from the web shop are often written in tags from end to end. They should look the same here
as the texts around them: the same type, the same spaces between paragraphs and the same marks before list items.</p>
<p>Tags nest, so a phrase can be <b>bold with <i>one word</i> leaning</b> or <em>stressed with <strong>one word</strong>
heavier</em>, and an old price can be <del>withdrawn</del> beside the new one.<br>A break begins a line, not a paragraph.</p>
<p>A paragraph with <b>bold</b>, <strong>strong</strong>, <i>italic</i> and <s>struck-through</s> words.</p>
<ul><li>Silk</li><li>Linen, which creases as it is worn and is none the worse for it</li><li><b>Merino</b> wool</li></ul>
<ol><li>Wash cold</li><li>Dry flat, away from the sun</li><li>Iron on the <i>wrong</i> side</li></ol>`;

/**
 * Running text of realistic length, with bold phrases in the paragraphs and bold labels in the
 * list. Paragraphs are wrapped in the source, but a single line break does not end one. In the
 * labels the colon stands inside the stars, so the space after them matters: without it,
 * CommonMark would not take the second pair as closing.
 */
const sample4 = `Cut from **double-faced cashmere**, this coat falls in one long line from a soft shoulder. It has no
lining and needs none: every seam is **split and closed by hand**, so the inside is as clean as the outside. Wear it
open over tailoring, or belt it and let it stand in for a dress.

The cloth is woven in a small mill at the foot of the Alps, from two layers joined by a thread too fine to see. It is
then washed in spring water and raised with **natural teasels**, which gives the surface its ripple and its quiet
shine. The result is warm enough for January and light enough to carry over an arm in April.

The collar stands or lies flat, the pockets are set into the side seams, and a **deep vent** at the back leaves room
for a long stride. The sleeves are cut generously, to go over a jacket or a heavy knit, and end just past the wrist.
Give it a broad hanger and a day of rest between outings, and it will keep its shape for many winters.

## Details

- **Material:** 100% cashmere
- **Fit:** relaxed, true to size
- **Fastening:** a detachable belt
- **Care:** dry clean only
- **Origin:** made in Italy`;

/**
 * The Polish counterpart of the previous sample, built alike: three paragraphs, a heading and five
 * labelled items. It brings letters beyond ASCII, such as `ł`, `ę` and `ż`, into normal, bold and
 * heading text, so gaps in a font show up in each.
 */
const sample5 = `Płaszcz z **dwustronnego kaszmiru** opada jedną długą linią od miękko skrojonych ramion. Nie ma
podszewki i jej nie potrzebuje: każdy szew został **rozdzielony i zamknięty ręcznie**, więc wnętrze wygląda równie
czysto jak wierzch. Noś go rozpiętego do garnituru albo przewiąż paskiem i załóż zamiast sukienki.

Tkanina powstaje w niewielkiej przędzalni u podnóża Alp, z dwóch warstw połączonych nicią tak cienką, że nie sposób jej
dostrzec. Następnie jest płukana w źródlanej wodzie i czesana **naturalnymi szyszkami szczeci**, którym zawdzięcza
delikatną falę i dyskretny połysk. Jest dość ciepła na styczeń i dość lekka, by w kwietniu nosić ją na ramieniu.

Kołnierz można postawić albo wyłożyć, kieszenie ukryto w bocznych szwach, a **głębokie rozcięcie** z tyłu pozwala
stawiać długie kroki. Rękawy skrojono z zapasem, aby zmieściły marynarkę lub gruby sweter; kończą się tuż za
nadgarstkiem. Wystarczy szeroki wieszak i dzień odpoczynku między wyjściami, a płaszcz zachowa kształt przez wiele
zim. Dostarczamy go w bawełnianym pokrowcu, z zapasową szlufką i próbką tkaniny do ewentualnych napraw.

## Szczegóły

- **Materiał:** 100% kaszmir
- **Krój:** swobodny, zgodny z rozmiarem
- **Zapięcie:** odpinany pasek
- **Pielęgnacja:** wyłącznie czyszczenie chemiczne
- **Pochodzenie:** wyprodukowano we Włoszech`;

export const markdownSamples = { sample0_official, sample1, sample2, sample3, sample4, sample5 };
