export { UnsupportedCustomerHandOffScreenName } from "./screenNames";
export { UnsupportedCustomerNavigator } from "./UnsupportedCustomerNavigator";
