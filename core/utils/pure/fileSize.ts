export const UNITS = ["B", "KB", "MB", "GB", "TB"] as const;
export const BYTES_IN_KILOBYTE = 1024;

export type SizeUnit = (typeof UNITS)[number];

export interface UsageSize {
  size: number;
  /** A member of `UNITS`. */
  unitType: string;
}

/** Bytes in the largest unit that fits, to the nearest tenth. */
export function formatFileSize(bytes: number): { size: number; unitType: SizeUnit } {
  if (!Number.isFinite(bytes)) return { size: 0, unitType: "B" };
  const unitType = UNITS.findLast((unit) => bytes >= bytesIn(unit)) ?? "B";
  return { size: Math.round((bytes / bytesIn(unitType)) * 10) / 10, unitType };
}

/** The unit that "GB", "gb" and "Gigabytes" name. */
export const sizeUnitOf = (text = ""): SizeUnit | undefined => {
  const unit = text
    .trim()
    .toUpperCase()
    .replace(/^([KMGT]?).*BYTES?$/, "$1B");
  return UNITS.find((each) => each === unit);
};

/** An unknown unit counts as bytes. */
export const convertToBytes = ({ size, unitType }: UsageSize): number => size * bytesIn(unitType);

/** The same size as a number of another unit, not rounded. */
export const convertToUnit = (size: UsageSize, unit: SizeUnit): number =>
  convertToBytes(size) / bytesIn(unit);

const bytesIn = (unit: string) => BYTES_IN_KILOBYTE ** UNITS.indexOf(sizeUnitOf(unit) ?? "B");

/** "4.2 GB" */
export function fileSizeText(bytes: number): string {
  const { size, unitType } = formatFileSize(bytes);
  return `${size} ${unitType}`;
}
