/** One A4 page of plain ASCII lines. */
export function pdfOf(lines: readonly string[]) {
  // The ' operator moves down one line of 24 points before it draws, so the first line sits at 770
  // - 24 = 746. Backslashes and brackets get a backslash, as they delimit PDF strings.
  const page = `BT /F 14 Tf 24 TL 72 770 Td ${lines.map((line) => `(${line.replace(/[\\()]/g, '\\$&')}) '`).join(' ')} ET`;
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F 5 0 R>>>>>>',
    `<</Length ${page.length}>>\nstream\n${page}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ];

  let body = '%PDF-1.4\n';
  let offsets = '0000000000 65535 f \n';
  // Each offset is taken before its object is added: the first is 9, the length of the header
  // line. String length equals the byte count for ASCII alone.
  for (const [index, object] of objects.entries()) {
    offsets += `${String(body.length).padStart(10, '0')} 00000 n \n`;
    body += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  // The table counts the free entry 0 as well, so five objects give a size of 6.
  const size = objects.length + 1;
  return `${body}xref\n0 ${size}\n${offsets}trailer\n<</Size ${size}/Root 1 0 R>>\nstartxref\n${body.length}\n%%EOF\n`;
}
