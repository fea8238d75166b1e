/*
 * Registers four device-group screens under the tabs, each with a component that is imported on
 * demand and a header. Nothing is registered until init runs.
 */
import { DeviceGroupsStackScreenName as Screen } from "@quarvel/features/device-groups/names";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { register } from "@quarvel/frame/register";
import { title } from "./titles";

/**
 * Returns a function, so the title is looked up when the header is asked for, not at registration.
 * Without a key the title is blank, as for device details. The key's type comes from title itself,
 * so a misspelt key fails type checking.
 */
const header = (key?: Parameters<typeof title>[0]) => (): HeaderOptions => ({
  title: key ? title(key) : "",
  headerShown: true,
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false },
  headerRightShown: false,
});

export const deviceGroupScreens = {
  init() {
    register.screen(Screen.MANAGE_DEVICE_GROUPS, {
      at: "tabs",
      load: () => import("./manage/ManageDeviceGroups"),
      header: header("deviceGroupTitles.manage"),
    });
    register.screen(Screen.EDIT_DEVICE_GROUP, {
      at: "tabs",
      load: () => import("./EditDeviceGroups"),
      header: header("deviceGroupTitles.edit"),
    });
    register.screen(Screen.NEW_DEVICE_GROUP, {
      at: "tabs",
      load: () => import("./NewDeviceGroup"),
      header: header("deviceGroupTitles.create"),
    });
    register.screen(Screen.DEVICE_DETAILS_PAGE_DG, {
      at: "tabs",
      load: () => import("./GroupDeviceDetails"),
      header: header(),
    });
  },
};
