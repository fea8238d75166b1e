/*
 * Turns HTML into a PDF by picturing it. The page is laid out in a frame off screen, drawn onto
 * one tall canvas, cut into sheets and handed to picturePdf as JPEGs. The answer is an object URL,
 * which holds the document in memory until it is revoked.
 */
import { PAGE, type PagePicture, picturePdf } from "./picturePdf";

const PAGE_WIDTH_PX = 816;
const SHARPNESS = 2;

/** The page in a frame where its scripts do not run. */
async function framed(html: string): Promise<HTMLIFrameElement> {
  const frame = document.createElement("iframe");
  // Without "allow-scripts" nothing in the page runs; "allow-same-origin" is still needed, or
  // contentDocument would be null.
  frame.setAttribute("sandbox", "allow-same-origin");
  frame.style.cssText = `position: fixed; left: -10000px; width: ${PAGE_WIDTH_PX}px; height: 1056px; border: 0;`;
  frame.ariaHidden = "true";
  // Listens before the frame gets its content, so the load event cannot be missed.
  const loaded = new Promise((done) => {
    frame.onload = done;
  });
  frame.srcdoc = html;
  document.body.append(frame);
  await loaded;
  return frame;
}

export async function pdfFromHtml(html: string, _fileName?: string): Promise<string> {
  const frame = await framed(html);
  try {
    const body = frame.contentDocument!.body;
    const { default: html2canvas } = await import("html2canvas");
    const whole = await html2canvas(body, { scale: SHARPNESS, logging: false, windowWidth: PAGE_WIDTH_PX });
    return URL.createObjectURL(picturePdf(await pagesOf(whole)));
  } finally {
    frame.remove();
  }
}

function pagesOf(whole: HTMLCanvasElement): Promise<PagePicture[]> {
  // At 1632 pixels wide a sheet is 1632 * 792 / 612 = 2112 high; 3000 pixels make two sheets, the
  // last 888 high.
  const pageHeight = Math.floor((whole.width * PAGE.height) / PAGE.width);
  const count = Math.max(1, Math.ceil(whole.height / pageHeight));
  return Promise.all(
    Array.from({ length: count }, async (_, at) => {
      const height = Math.min(pageHeight, whole.height - at * pageHeight);
      const page = new OffscreenCanvas(whole.width, height);
      const context = page.getContext("2d")!;
      // JPEG has no transparency: unpainted parts would come out black.
      context.fillStyle = "#fff";
      context.fillRect(0, 0, whole.width, height);
      context.drawImage(whole, 0, -at * pageHeight);
      const blob = await page.convertToBlob({ type: "image/jpeg", quality: 0.9 });
      return { jpeg: new Uint8Array(await blob.arrayBuffer()), width: whole.width, height };
    }),
  );
}
