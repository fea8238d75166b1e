export { useIdentity } from "./useIdentity";
export { useMoveToCheckout } from "./useMoveToCheckout";
