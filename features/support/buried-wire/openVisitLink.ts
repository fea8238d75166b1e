import { banOfLink } from "@quarvel/features/internet/page";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";

export default function openVisitLink(link: Partial<LinkDescriptor>) {
  rootNavigation.navigate(SupportStackScreenName.BDR_DETAILS, { ban: banOfLink(link) });
}
