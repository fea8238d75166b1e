/*
 * Provides two scenes of the connected-devices modal, one with its list loaded and one where the
 * request for it fails.
 */
import { renderInApp, type Scenes } from "@quarvel/testing/screens";
import { ConnectedDevicesModal } from ".";

const JANE = "318820417";
const filters = [
  { id: "all", capitalized: "All", iconType: "Devices" },
  { id: "mobile", capitalized: "Phones", iconType: "Smartphone" },
  { id: "tv", capitalized: "TVs", iconType: "Tv" },
];

/**
 * Without a status no fault is set and the route answers as usual; list(500) makes the same route
 * answer with that status.
 */
function list(status?: number) {
  return renderInApp(
    <ConnectedDevicesModal
      isVisible
      toggleModal={() => {}}
      ban={JANE}
      deviceTypes={filters}
      numberDeviceCountLabel="Devices: [[X]]"
      modalProps={{
        title: "Connected devices",
        currentLabel: "Online",
        previousLabel: "Previous",
        totalUsage: "51.1 GB",
      }}
    />,
    { customer: "jane", faults: status ? [{ route: "*/connected-devices", status }] : [] },
  );
}

export default { online: () => list(), notLoaded: () => list(500) } satisfies Scenes;
