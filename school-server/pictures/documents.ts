/**
 * Writes a small PDF by hand, object by object. The page text is built first because its length
 * goes into the stream object; the objects are then appended in order while their offsets are
 * noted for the xref table. Brackets and backslashes get a backslash in front, since bare ones
 * could end or alter a PDF string.
 */
const latin = (text: string) => text.replace(/[()\\]/g, '\\$&');

/** A one-page PDF with a title and lines of text. */
export function pdf(title: string, lines: string[]) {
  const text = [
    `BT /F1 22 Tf 60 760 Td (${latin(title)}) Tj ET`,
    ...lines.map((line, index) => `BT /F1 12 Tf 60 ${720 - index * 20} Td (${latin(line)}) Tj ET`),
  ].join('\n');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 612 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];
  let content = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    // Counts characters, which equals the byte offset because latin1 writes one byte for each.
    const place = content.length;
    content += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = content.length;
  content += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  content += `trailer << /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`;
  return Buffer.from(content, 'latin1');
}
