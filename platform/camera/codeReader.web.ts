import type { CodeType } from "./types";

interface FoundCode {
  text: string;
  type: string;
  /** The middle of the code, as parts of the picture's width and height. */
  place: { x: number; y: number };
}

/** What browsers call the formats. */
const FORMATS = {
  qr: "qr_code",
  code128: "code_128",
  code39: "code_39",
  ean13: "ean_13",
  pdf417: "pdf417",
  datamatrix: "data_matrix",
} as const satisfies Record<CodeType, string>;

type Format = (typeof FORMATS)[CodeType];

interface Detector {
  detect(
    video: HTMLVideoElement,
  ): Promise<{ rawValue: string; format: string; boundingBox: DOMRectReadOnly }[]>;
}

interface DetectorClass {
  new (options: { formats: Format[] }): Detector;
  getSupportedFormats(): Promise<readonly string[]>;
}
declare const BarcodeDetector: DetectorClass | undefined;

/** Reads codes in a playing video: by itself where the browser can, else with a library of our own files. */
export async function createCodeReader(types: CodeType[]) {
  const formats = types.map((type) => FORMATS[type]);
  const Reader = (await ownDetector(formats)) ?? (await loadDetector());
  const detector = new Reader({ formats });
  return async (video: HTMLVideoElement): Promise<FoundCode | undefined> => {
    if (!video.videoWidth) return undefined;
    const [code] = await detector.detect(video).catch(() => []);
    if (!code) return undefined;
    const { x, y, width, height } = code.boundingBox;
    const place = { x: (x + width / 2) / video.videoWidth, y: (y + height / 2) / video.videoHeight };
    return { text: code.rawValue, type: code.format, place };
  };
}

async function ownDetector(formats: Format[]): Promise<DetectorClass | undefined> {
  if (typeof BarcodeDetector === "undefined") return undefined;
  const known = await BarcodeDetector.getSupportedFormats().catch((): string[] => []);
  return formats.every((format) => known.includes(format)) ? BarcodeDetector : undefined;
}

async function loadDetector(): Promise<DetectorClass> {
  const [library, { default: wasm }] = await Promise.all([
    import("barcode-detector/ponyfill"),
    import("zxing-wasm/reader/zxing_reader.wasm?url"),
  ]);
  // It would fetch this file from a host of others.
  await library.prepareZXingModule({ overrides: { locateFile: () => wasm }, fireImmediately: true });
  return library.BarcodeDetector;
}
