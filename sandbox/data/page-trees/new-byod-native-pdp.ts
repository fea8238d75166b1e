/*
 * Returns two colored bands of cards, the phone cards first and then number port-in with the call
 * to action. The wrapped function ignores its call, so nothing in this tree depends on who asks.
 */
import type { TreePage } from "../../frame/pages";
import { forGuests } from "../../frame/routes";

/**
 * Cards share id 1, so within a band only their names differ.
 */
const band = (id: string, backgroundColor: string, ...names: string[]) => ({
  id,
  layoutType: "COLOR",
  backgroundColor,
  subSections: [{ id: 1, cards: names.map((name) => ({ id: 1, name })) }],
});

const page: TreePage = forGuests(() => ({
  sections: [
    band("phone", "uiRibbonBackgroundWhite", "PDP_IMAGE_CARD", "PDP_DEVICE_INFO_CARD", "PDP_PROMOTION_CARD"),
    band("line", "uiRibbonBackgroundGray", "NUMBER_PORT_IN_CARD", "PDP_CTA_CARD"),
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
