import type { LinkClick } from "@quarvel/core/analytics";

export interface CarouselDevice {
  productKey: string;
  defaultSkuId: string;
  name: string;
  brand?: string;
  /** Below the site's address. */
  imageUrl?: string;
}

export interface DevicesCarouselCardData {
  title?: string;
  devices?: CarouselDevice[];
  /** "See all phones" */
  fullCatalogLabel?: string;
  analytics?: { deviceLinkClick?: LinkClick; catalogLinkClick?: LinkClick };
}

export interface SpecificationCardData {
  /** Each variant's pictures, by its SKU. */
  variants?: Record<string, string[] | undefined>;
  labels?: { viewDeviceDetails?: string };
  analytics?: { linkClick?: LinkClick };
}
