/*
 * Lays out the plan details page as one white band with a single card, and names the page for the
 * load report.
 */
import * as names from "@quarvel/features/wireless/names";
import type { TreePage } from "../../frame/pages";
import { pageReport } from "../services/reports";
import { band, group } from "../wireless-dashboard/linePage";

const page: TreePage = () => ({
  sections: [band("features", "White", group([names.DEVICE_PLAN_DETAILS_CARD]))],
  analytics: pageReport("Device Plan Details Page", "services/wireless/plandetails"),
});

export default page;
