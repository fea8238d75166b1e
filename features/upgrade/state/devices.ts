import { appConfig } from "@quarvel/core/config";
import type { DeviceMedia, DeviceRecord, DeviceUpgradePayload } from "./payload";

const recordsOf = (payload: DeviceUpgradePayload | undefined): Record<string, DeviceRecord> =>
  payload?.content?.wireless?.devices ?? {};

/** The back end sends all there is to know about the first phone alone. */
export const initDeviceMap = (payload: DeviceUpgradePayload): Record<string, boolean> =>
  Object.fromEntries(Object.keys(recordsOf(payload)).map((key, index) => [key, index === 0]));

export const updateDeviceMap = (map: Record<string, boolean>, productKey: string) => ({
  ...map,
  [productKey]: true,
});

/** Keeps the picture that the customer sees already: another one would blink. */
export function getDeviceWithOldImage(
  device: DeviceRecord,
  existing: DeviceRecord | undefined,
): DeviceRecord {
  const shown = existing?.defaultVariant?.mediaTypes;
  if (!shown || !device.defaultVariant?.mediaTypes) return device;
  return { ...device, defaultVariant: { ...device.defaultVariant, mediaTypes: shown } };
}

/** A phone as lists show it. */
export interface ListedDevice {
  deviceBrand: string;
  deviceName: string;
  /** Its product key. */
  deviceId: string;
  deviceImageUri: string;
  deviceDefaultVariantSku: string;
}

const picturePathOf = (media: DeviceMedia | undefined) =>
  media?.masterImageUrl ?? media?.images?.masterImageUrl ?? "";

/** All pictures, or the one that there is. */
export const picturesOf = (media: DeviceMedia | undefined): string[] =>
  media?.imageUrls?.length ? media.imageUrls : [picturePathOf(media)].filter(Boolean);

export const getDevices = (payload: DeviceUpgradePayload | undefined): ListedDevice[] =>
  Object.values(recordsOf(payload)).map(({ manufacturer, model, productKey, defaultVariant, variants }) => {
    const path = picturePathOf(defaultVariant?.mediaTypes ?? Object.values(variants ?? {})[0]?.mediaTypes);
    return {
      deviceBrand: manufacturer,
      deviceName: model,
      deviceId: productKey,
      deviceImageUri: path && `${appConfig.brenlowBaseUrl}${path}`,
      deviceDefaultVariantSku: defaultVariant?.skuId ?? "",
    };
  });

/** A phone can be sold once each of its variants can be paid at once or in all three ways. */
export const validatePricingObject = (device: DeviceRecord | undefined): boolean =>
  !!device?.variants &&
  Object.values(device.variants).every(
    ({ price = [] }) => price.length > 2 || price.some(({ type }) => type === "onetime"),
  );
