/*
 * Returns one section of five cards that share the group name phone. The image and promotion cards
 * are hidden when they fail, while number port-in and the call to action are marked MANDATORY. The
 * call is not read, so the content does not vary.
 */
import type { Page } from "../../frame/pages";
import { forGuests } from "../../frame/routes";

const page: Page = forGuests(() => ({
  sections: [
    {
      id: "phone",
      title: "",
      cards: [
        { name: "PDP_IMAGE_CARD", groupName: "phone", hideOnError: true },
        { name: "PDP_DEVICE_INFO_CARD", groupName: "phone" },
        { name: "PDP_PROMOTION_CARD", groupName: "phone", hideOnError: true },
        { name: "NUMBER_PORT_IN_CARD", groupName: "phone", preference: "MANDATORY" },
        { name: "PDP_CTA_CARD", groupName: "phone", preference: "MANDATORY" },
      ],
    },
  ],
  analytics: {
    pageLoad: {
      friendlyPageName: "myQuarvel Native Buy BYOD Product Details Pg",
      locationUrl: "/myquarvelapp/virtual/buy/byod/productdetails",
      flowCode: "DSAAL",
      pageFunction: "Sales",
      lineOfBusiness: "Wireless",
    },
  },
}));

export default page;
