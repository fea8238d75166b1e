/*
 * Builds the row that opens the Wi-Fi settings screen and sends along, in navParams, the click
 * reports for that screen's guest, edit and share dialogs. Only the row's label depends on the
 * language; the reported names are fixed.
 */
import type { ManageWifiAnalytics } from "@quarvel/features/wifi/settings";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { linkClick } from "./reports";

const click = (name: string) => linkClick(name, "/myquarvelapp/virtual/support/wifi/manage");

/**
 * Spread into all three dialogs, so that closing or cancelling is reported under the same name in
 * each.
 */
const leaving = { closeClick: click("Close"), cancelClick: click("Cancel") };

const analytics: ManageWifiAnalytics = {
  guestModal: {
    createClick: click("Create_Guest"),
    editClick: click("Edit_Guest"),
    shareClick: click("Share_Guest"),
    ...leaving,
  },
  editModal: { main: click("Edit_Main"), 5: click("Edit_5GHz"), ...leaving },
  shareModal: { main: click("Share_Main"), 5: click("Share_5GHz"), ...leaving },
};

/** The row of a home's card that leads to its Wi-Fi settings. */
export const manageWifiRow = (call: Call) => ({
  label: speaking(call)("Manage Wi-Fi", "Administrar Wi-Fi"),
  iconName: "Wifi",
  action: { screen: "ManageWifiSettings", analytics: { linkClick: click("Manage Wi-Fi") } },
  navParams: { analytics },
});
