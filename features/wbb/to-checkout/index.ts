export { isInCart } from "./addedCart";
export { useIdentity } from "./useIdentity";
export { useMoveToCheckout } from "./useMoveToCheckout";
