export { PaymentMethodLoaders } from "./list/PaymentMethodLoaders";
export { StoredMethods } from "./list/StoredMethods";
