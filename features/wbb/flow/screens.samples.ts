/*
 * Lists example params for screens of the flow, with satisfies checking each entry against its
 * screen's type at compile time. One specifications object serves both the row on the details page
 * and the specifications page it opens.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

const pair = { label: "Weight", description: "2.4 lb" };
const specifications = {
  title: "Specifications",
  specificationsCards: [{ header: "Gateway", specificationsLabelDescription: [pair] }],
};

export default [
  { screen: "VeloraBuyFlow", params: { address: { addressId: "GL4107" } } },
  {
    screen: "WbbPdpInfo",
    params: {
      title: "Equipment details",
      pdpInfoData: [{ title: "What's in the box", data: [pair], specifications }],
      index: 0,
    },
  },
  { screen: "recommendations", params: { isBoosterRecommended: true } },
  { screen: "WbbSpecifications", params: { title: "Specifications", specifications } },
] satisfies ScreenSample[];
