/*
 * Registers the three device-group cards under their names when `init` is called. Each is given as
 * a function around a dynamic import, so a card's code is loaded only when that function runs.
 */
import { DeviceGroupCards } from "@quarvel/features/device-groups/names";
import { lazyComponent, register } from "@quarvel/frame/register";

/**
 * Wrapped in a function to put off the import until a skeleton is wanted; both skeletons come from
 * this one module.
 */
const placeholders = () => import("./placeholders");

export const DeviceGroupModule = {
  init() {
    register.skeletonCard(
      DeviceGroupCards.ACTIVITY_DEVICE_GROUPS_CARD,
      () => import("./DeviceAndGroupsLanderSection").then((file) => file.DeviceAndGroupsLanderSection),
      lazyComponent(() => placeholders().then((all) => all.DeviceAndGroupsLanderSectionSkeleton)),
    );
    register.skeletonCard(
      DeviceGroupCards.INTERNET_DASHBOARD_DEVICE_GROUPS_CARD,
      () =>
        import("./InternetDashboardDeviceGroupsSection").then(
          (file) => file.InternetDashboardDeviceGroupsSection,
        ),
      lazyComponent(() => placeholders().then((all) => all.DeviceGroupsSkeleton)),
    );
    // Registered without a skeleton, unlike the two cards above.
    register.pageBuilderCard(DeviceGroupCards.HOME_DEVICE_GROUPS_CARD, () =>
      import("./HomeScreenDevicesAndGroups").then((file) => file.HomeScreenDevicesAndGroups),
    );
  },
};
