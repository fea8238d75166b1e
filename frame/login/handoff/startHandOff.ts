import { rootNavigation } from "@quarvel/frame/navigation/root";
import { UnsupportedCustomerHandOffScreenName } from "./screenNames";

const { UNSUPPORTED_CUSTOMER_HANDOFF_STACK, UNSUPPORTED_CUSTOMER_HANDOFF_MODAL } =
  UnsupportedCustomerHandOffScreenName;

/** Given to the login, which stands below the screens. */
export function startUnsupportedCustomerHandOffFlow(userType: string) {
  rootNavigation.navigate(UNSUPPORTED_CUSTOMER_HANDOFF_STACK, {
    screen: UNSUPPORTED_CUSTOMER_HANDOFF_MODAL,
    params: { userType },
  });
}
