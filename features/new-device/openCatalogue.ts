/*
 * Opens the catalogue inside the flow's stack from a link, with the link's page parameters as the
 * screen's own.
 */
import { BuyANewDeviceStackScreenName } from "@quarvel/features/buying/names";
import { earlyOrderOf } from "@quarvel/features/shop/entry";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";

/** A link to the catalogue tells what the phones are for. */
export function openCatalogue(link: LinkDescriptor): void {
  const { pageParams } = link;
  // pageParams go in twice: whole as agnosticData, and spread last, so that they win over equal
  // names from earlyOrderOf.
  rootNavigation.navigate(BuyANewDeviceStackScreenName.BUY_A_NEW_DEVICE, {
    screen: BuyANewDeviceStackScreenName.DEVICE_SELECTION,
    params: { agnosticData: pageParams, ...earlyOrderOf(link), ...pageParams },
  });
}
