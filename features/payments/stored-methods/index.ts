export { reportStoredMethodsPage } from "./analytics";
export { PaymentMethodLoaders } from "./list/PaymentMethodLoaders";
export { StoredMethods } from "./list/StoredMethods";
