/*
 * Builds the network health page from two cards and an analytics report. Both cards hide on error,
 * so neither is essential.
 */
import type { Page } from "../../frame/pages";
import { pageReport } from "../services/reports";

const page: Page = () => ({
  sections: [
    {
      id: "NETWORK-HEALTH",
      title: "",
      cards: [
        { name: "NETWORK_HEALTH_RECOMMENDATIONS_CARD", hideOnError: true },
        { name: "QUARVEL_GUARANTEE_CARD", hideOnError: true },
      ],
    },
  ],
  analytics: pageReport("Network Health", "networkhealth"),
});

export default page;
