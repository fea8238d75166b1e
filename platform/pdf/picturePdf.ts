/**
 * Builds a PDF by hand from JPEG pictures, one to a page. Each part goes through one writer that
 * counts its length, because the closing table must give the byte at which each object starts.
 * Text parts must therefore stay ASCII, where one character is one byte. Objects are numbered in
 * the order they are written, so the references worked out beforehand hold only while that order
 * stays: catalog, page list, then page, drawing and picture for each sheet.
 */
export interface PagePicture {
  jpeg: Uint8Array;
  width: number;
  height: number;
}

/** US Letter, in points. */
export const PAGE = { width: 612, height: 792 };

/** A PDF with one picture on each page, as wide as the page. */
export function picturePdf(pictures: PagePicture[]): Blob {
  const parts: (string | Uint8Array)[] = [];
  const starts: number[] = [];
  let length = 0;
  const write = (part: string | Uint8Array) => {
    parts.push(part);
    length += part.length;
  };
  const object = (dictionary: string, stream?: string | Uint8Array) => {
    starts.push(length);
    write(`${starts.length} 0 obj\n${dictionary}\n`);
    if (stream !== undefined) {
      write("stream\n");
      write(stream);
      // This leading line break is not part of the stream, so /Length leaves it out.
      write("\nendstream\n");
    }
    write("endobj\n");
  };

  write("%PDF-1.4\n");
  object("<< /Type /Catalog /Pages 2 0 R >>");
  // Each page takes three objects: itself, its drawing and its picture.
  const pages = pictures.map((_, at) => `${3 + at * 3} 0 R`).join(" ");
  object(`<< /Type /Pages /Count ${pictures.length} /Kids [${pages}] >>`);
  pictures.forEach(({ jpeg, width, height }, at) => {
    const [drawing, picture] = [4 + at * 3, 5 + at * 3];
    const drawnHeight = (PAGE.width * height) / width;
    // PDF measures from the bottom: a picture of 1632 by 888 is drawn 333 points high and raised
    // by 459 to touch the top.
    const content = `q ${PAGE.width} 0 0 ${drawnHeight.toFixed(2)} 0 ${(PAGE.height - drawnHeight).toFixed(2)} cm /P Do Q`;
    object(
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] /Contents ${drawing} 0 R ` +
        `/Resources << /XObject << /P ${picture} 0 R >> >> >>`,
    );
    object(`<< /Length ${content.length} >>`, content);
    object(
      `<< /Type /XObject /Subtype /Image /Width ${width} /Height ${height} /ColorSpace /DeviceRGB ` +
        `/BitsPerComponent 8 /Filter /DCTDecode /Length ${jpeg.length} >>`,
      jpeg,
    );
  });

  const table = length;
  // Readers count on entries of exactly 20 bytes, so the space before the line break must stay.
  const entries = starts.map((start) => `${String(start).padStart(10, "0")} 00000 n \n`).join("");
  write(`xref\n0 ${starts.length + 1}\n0000000000 65535 f \n${entries}`);
  write(`trailer\n<< /Size ${starts.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`);
  return new Blob(parts as BlobPart[], { type: "application/pdf" });
}
