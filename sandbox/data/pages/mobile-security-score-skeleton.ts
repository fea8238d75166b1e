/*
 * Builds the score page from a single card, made mandatory on top of the entry from
 * reloadedAfterChange, and an analytics report.
 */
import { MobileSecurityDashboardCardName as Cards } from "@quarvel/features/security/names";
import type { Page } from "../../frame/pages";
import { reloadedAfterChange } from "../services/reloading";
import { pageReport } from "../services/reports";

const page: Page = () => ({
  sections: [
    {
      id: "score",
      title: "",
      cards: [{ ...reloadedAfterChange(Cards.MSDB_SCORE_CARD), preference: "MANDATORY" }],
    },
  ],
  analytics: pageReport("Mobile Security Score", "mobile-security-score"),
});

export default page;
