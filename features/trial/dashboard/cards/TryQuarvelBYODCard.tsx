import type { BringYourOwnCardData } from "@quarvel/features/trial/names";
import { openLink } from "../openLink";
import { PageRow } from "../PageRow";

/** Leads to a line for the phone that one has. */
export default function TryQuarvelBYODCard({ icon, title, subtitle, cta }: BringYourOwnCardData) {
  return cta ? <PageRow {...{ icon, title, subtitle }} onPress={() => openLink(cta)} /> : null;
}
