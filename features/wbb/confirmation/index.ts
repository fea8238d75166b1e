export { getDeliveryDay } from "./orderDates";
export { placedOrder } from "./placedOrder";
export { WbbConfirmation } from "./WbbConfirmation";
