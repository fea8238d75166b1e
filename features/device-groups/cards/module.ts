import { DeviceGroupCards } from "@quarvel/features/device-groups/names";
import { register } from "@quarvel/frame/register";
import { DeviceAndGroupsLanderSectionSkeleton, DeviceGroupsSkeleton } from "./placeholders";

export const DeviceGroupModule = {
  init() {
    register.skeletonCard(
      DeviceGroupCards.ACTIVITY_DEVICE_GROUPS_CARD,
      () => import("./DeviceAndGroupsLanderSection").then((file) => file.DeviceAndGroupsLanderSection),
      DeviceAndGroupsLanderSectionSkeleton,
    );
    register.skeletonCard(
      DeviceGroupCards.INTERNET_DASHBOARD_DEVICE_GROUPS_CARD,
      () =>
        import("./InternetDashboardDeviceGroupsSection").then(
          (file) => file.InternetDashboardDeviceGroupsSection,
        ),
      DeviceGroupsSkeleton,
    );
    register.pageBuilderCard(DeviceGroupCards.HOME_DEVICE_GROUPS_CARD, () =>
      import("./HomeScreenDevicesAndGroups").then((file) => file.HomeScreenDevicesAndGroups),
    );
  },
};
