import { openOnSite } from "@quarvel/frame/web/browser";
import { text } from "../texts";

/** Where the customer sees whether an order arrived. */
export const ordersLink = () => ({
  text: text("wbbCheckout.seeOrders"),
  onPress: () => void openOnSite("/acctmgmt/orders"),
});
