import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import { EDeviceBrands } from "@quarvel/core/types";

export interface CatalogueColor {
  /** "#2F6F96" */
  htmlColor: string;
  colorName?: string;
  image?: string;
  /** The phone in this color. */
  skuId?: string;
}

export interface CatalogueDevice {
  productId: string;
  cpopProductcode?: string;
  /** The color and capacity that the catalogue shows. */
  childSKU?: string;
  /** Its page on the site; holds a "?" already. */
  devicePDPUrl?: string;
  image?: string;
  /** One of `DeviceSaleStatus`. */
  saleStatus?: string;
  analytics?: { linkClick?: LinkClick };
  partition?: { partitionId?: string };
  brand?: string;
  deviceName?: string;
  /** "Coming soon", "$200 off" */
  promotion?: string;
  /** A month, "35.10". */
  LowestPrice?: string;
  colors?: CatalogueColor[];
}

export interface DeviceCatalogue {
  title?: string;
  partitions?: { partitionId: string; partitionContent: string }[];
  devices?: CatalogueDevice[];
  planGroupId?: string;
  /** The customer, as reports name them. */
  UUID?: string;
  pageLoad?: PageLoad;
}

export interface DeviceSection {
  title: string;
  data: CatalogueDevice[];
}

/** The devices under their headings. One that belongs to no heading is not for sale here. */
export function createSections(
  { partitions = [] }: Pick<DeviceCatalogue, "partitions">,
  devices: CatalogueDevice[] = [],
): DeviceSection[] {
  return partitions
    .map(({ partitionId, partitionContent }) => ({
      title: partitionContent,
      data: devices.filter(({ partition }) => partition?.partitionId === partitionId),
    }))
    .filter(({ data }) => data.length > 0);
}

export interface BrandEntry {
  name: string;
}

export const brandEntriesOf = (devices: CatalogueDevice[] = []): BrandEntry[] =>
  [...new Set(devices.flatMap(({ brand }) => brand ?? []))].map((name) => ({ name }));

/** A brand without an entry of its own belongs to the other ones, where these have one. */
export function computeActiveIndex(entries: BrandEntry[], brand?: string, fallbackIndex = 0): number {
  if (!brand) return fallbackIndex;
  const names = [brand, EDeviceBrands.other].map((name) => name.toLowerCase());
  return Math.max(
    0,
    entries.findIndex(({ name }) => names.includes(name.toLowerCase())),
  );
}
