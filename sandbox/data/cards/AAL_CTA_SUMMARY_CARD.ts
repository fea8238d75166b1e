import type { CtaSummaryCardAnalytics } from "@quarvel/features/new-device";
import { forGuests } from "../../frame/routes";
import { summaryData } from "../new-device/devicePage";

const analytics: CtaSummaryCardAnalytics = {
  addToCartFormEvent: {
    data: {
      eventCode: "myQuarvel_Add_To_Cart_Submit",
      linkName: "Continue",
      linkPosition: "Footer",
      linkDestinationUrl: "/buy/cart",
    },
  },
};

export default forGuests((call) => ({ data: summaryData(call), analytics }));
