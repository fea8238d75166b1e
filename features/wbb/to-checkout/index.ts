export { type MoveToCheckout, useMoveToCheckout } from "./useMoveToCheckout";
