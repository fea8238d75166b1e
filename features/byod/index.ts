export type { Fulfillments, SimInfo } from "./byodService";
export type { ByodCategories } from "./categories/category";
export type { ByodCartCardData } from "./to-cart/useAddToCart";
export type { DeviceInfo } from "./validation/deviceInfo";
