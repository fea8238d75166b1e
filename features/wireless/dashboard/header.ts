/*
 * Builds the dashboard's header options from the route's parameters: a title drawn from several
 * names for the line, and a back arrow whose click data is fixed.
 */
import { LinkPosition } from "@quarvel/core/analytics";
import { createNickName, getDisplayName, getFormattedUSPhoneNumber } from "@quarvel/core/utils/pure";
import type { WirelessDashboardParams } from "@quarvel/features/wireless/names";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";

export function wirelessDashboardOptionsBuilder({
  route,
}: {
  route: { params?: WirelessDashboardParams };
}): HeaderOptions {
  // A route without params still gets a header; the four fields are then undefined.
  const { nickName, firstName, lastName, phoneNumber } = route.params ?? {};
  // The title's candidates are passed in order: nickname, created name, phone number.
  return {
    title: getDisplayName([
      nickName,
      createNickName(firstName, lastName),
      getFormattedUSPhoneNumber(phoneNumber, false),
    ]),
    headerShown: true,
    headerBackButtonShown: true,
    headerRightShown: false,
    headerBackButtonOptions: {
      labelVisible: false,
      linkClickData: {
        linkName: "Back_Arrow",
        linkPosition: LinkPosition.BODY,
        linkDestinationUrl: "/myquarvelapp/virtual/services",
        optionalData: {},
      },
    },
  };
}
