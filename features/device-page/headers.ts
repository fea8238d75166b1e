/*
 * Builds the header options of the product page, titled by what the phone is for, and those of
 * screens that show no header.
 */
import { AgnosticIntent } from "@quarvel/features/buying/names";
import type { HeaderBuilder, HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import type { AgnosticPdpParams } from "./names";
import { title } from "./titles";

/**
 * The default covers a route opened without parameters, which gets the plain phone title. Past the
 * second check only an upgrade is left, and an empty name counts as none.
 */
function titleOf({ agnosticIntent, lineName: name }: AgnosticPdpParams = {}): string {
  if (agnosticIntent === AgnosticIntent.AAL) return title("devicePageTitles.newLine");
  if (agnosticIntent !== AgnosticIntent.UPGRADE) return title("devicePageTitles.phone");
  return name ? title("devicePageTitles.upgradeOf", { name }) : title("devicePageTitles.upgrade");
}

export const productPageHeader: HeaderBuilder<"AgnosticPdp"> = ({ route }): HeaderOptions => {
  return {
    title: titleOf(route.params),
    headerShown: true,
    canGoBack: true,
    headerBackButtonOptions: { labelVisible: false },
    headerButtonsOptions: { hideAllButtons: true },
  };
};

export const withoutHeader = (): HeaderOptions => ({ headerShown: false });
