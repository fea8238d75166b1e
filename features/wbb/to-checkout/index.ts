export { useIdentity } from "./useIdentity";
export { type MoveToCheckout, useMoveToCheckout } from "./useMoveToCheckout";
