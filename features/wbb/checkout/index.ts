export { WbbCheckout } from "./WbbCheckout";
