/*
 * Registers the three device screens with the navigation when `init` runs. The pages and the
 * header's edit button sit behind dynamic imports, so their code is fetched only when a loader is
 * called. The titles are imported directly, which lets a header be built without loading its page.
 */
import { ConnectedDevicesScreens } from "@quarvel/features/home-network/names";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { lazyComponent, register } from "@quarvel/frame/register";
import { createElement } from "react";
import type { DeviceParams } from "./names";
import { title } from "./titles";

const EditButton = lazyComponent<DeviceParams>(() =>
  import("./details/EditButton").then((file) => file.EditButton),
);

/**
 * Both kinds of page share these options; only "details" shows the right side, where the edit
 * button goes.
 */
const header = (page: "details" | "edit"): HeaderOptions => ({
  title: title(`homeDeviceTitles.${page}`),
  headerShown: true,
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false },
  headerRightShown: page === "details",
});

export default {
  init() {
    register.screen(ConnectedDevicesScreens.DEVICE_DETAILS_PAGE, {
      at: ["root", "tabs"],
      load: () => import("./details/DeviceDetailsPage").then((file) => file.DeviceDetailsPage),
      header: ({ route }) => ({
        ...header("details"),
        // The button gets the page's own route params, so both refer to the same device.
        // `createElement` is used because a `.ts` file cannot hold JSX.
        headerRight: () => createElement(EditButton, route.params),
      }),
    });
    register.screen(ConnectedDevicesScreens.EDIT_DEVICE_DETAILS_PAGE, {
      at: ["root", "tabs"],
      load: () => import("./editor/editorScreens").then((file) => file.EditDeviceDetailsPage),
      header: () => header("edit"),
    });
    // Registered at the root only, unlike the two above. It loads the same module as the edit page
    // but takes the component that sends both fields every time.
    register.screen(ConnectedDevicesScreens.DEVICE_NAME_AND_TYPE, {
      at: "root",
      load: () => import("./editor/editorScreens").then((file) => file.DeviceNameAndTypeDetails),
      header: () => header("edit"),
    });
  },
};
