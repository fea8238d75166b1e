/**
 * Writes a one-page PDF by hand. Rows become text-drawing commands, these go into one of six
 * numbered objects, and a closing table lists where each object begins.
 */
interface PdfRow {
  left: string;
  right?: string;
  isBold?: boolean;
}

const TOP = 730;
const ROW_HEIGHT = 20;

/** The standard fonts know Latin-1, and brackets end a text. */
const literal = (words: string) => `(${words.replaceAll("–", "-").replace(/[()\\]/g, "\\$&")})`;

/** One letter-sized page of rows. */
export function pdfOf(rows: PdfRow[]): Buffer {
  const drawing = rows
    .flatMap(({ left, right = "", isBold }, index) => {
      // Rows step down from the top: the one at index 2 stands at 730 - 2 * 20 = 690.
      const at = (x: number, words: string) =>
        `BT /${isBold ? "Bold" : "Plain"} 11 Tf ${x} ${TOP - index * ROW_HEIGHT} Td ${literal(words)} Tj ET`;
      return [at(60, left), at(490, right)];
    })
    .join("\n");
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  // Objects refer to each other by number, which is their index plus one, so reordering this list
  // breaks the references.
  const objects = [
    "<< /Type /Catalog /Pages 2 0 R >>",
    "<< /Type /Pages /Kids [3 0 R] /Count 1 >>",
    "<< /Type /Page /Parent 2 0 R /MediaBox [0 0 612 792] /Contents 4 0 R /Resources << /Font << /Plain 5 0 R /Bold 6 0 R >> >> >>",
    `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
    font("Helvetica"),
    font("Helvetica-Bold"),
  ];

  let file = "%PDF-1.4\n";
  let places = "0000000000 65535 f \n";
  for (const [index, object] of objects.entries()) {
    // Lengths in characters serve as byte offsets because Latin-1 writes one byte for each.
    places += `${String(file.length).padStart(10, "0")} 00000 n \n`;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  const size = objects.length + 1;
  const end = `xref\n0 ${size}\n${places}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file + end, "latin1");
}
