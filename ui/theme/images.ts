import { type ImageSourcePropType, PixelRatio } from "react-native";
import close from "./images/close.png";
import devicePlaceholder from "./images/devicePlaceholder.png";
import promo from "./images/promo.png";

/** The app's own pictures, by the names that content from the server uses for them. */
export const IMAGES: Readonly<Record<string, ImageSourcePropType | undefined>> & {
  readonly CLOSE: ImageSourcePropType;
  readonly DEVICE_PLACEHOLDER: ImageSourcePropType;
} = {
  CLOSE: close,
  DEVICE_PLACEHOLDER: devicePlaceholder,
  PROMO_IMAGE: promo,
};

const own = (name: string) => (Object.hasOwn(IMAGES, name) ? IMAGES[name] : undefined);

/** The app's own picture of that name; the name itself when there is none. */
export function getImage(name: string): ImageSourcePropType | string {
  return own(name) ?? name;
}

/** The picture that a card names: one of the app's own, or one from an address. */
export function fetchImage(nameOrUrl: string | undefined): ImageSourcePropType | undefined {
  if (!nameOrUrl) return undefined;
  return own(nameOrUrl) ?? (/^https?:\/\//i.test(nameOrUrl) ? { uri: nameOrUrl } : undefined);
}

// The file name ends before a query or a fragment.
const BEFORE_EXTENSION = String.raw`(?=\.\w+(?:[?#]|$))`;
const DENSITY = new RegExp(`@[123]x${BEFORE_EXTENSION}`);
const SIZE = new RegExp(`-(?:small|medium|large)${BEFORE_EXTENSION}`);

/** "offer@1x.png" becomes "offer@3x.png" on a sharp screen; an address without a density stays as it is. */
export function getImageUrlByPixelDensity(url: string): string {
  const density = Math.min(3, Math.max(1, Math.ceil(PixelRatio.get())));
  return url.replace(DENSITY, `@${density}x`);
}

/** "offer-small.png" becomes "offer-large.png" on a sharp screen; an address without a size stays as it is. */
export function replaceExtensionSize(url: string): string {
  const size = PixelRatio.get() > 2 ? "large" : PixelRatio.get() > 1 ? "medium" : "small";
  return url.replace(SIZE, `-${size}`);
}
