/*
 * Heads a line's page with its name, model, number and picture. An active line can show a pause
 * message and an upgrade ribbon together. In any other state the ribbon gives that state, and the
 * pause message is dropped.
 */
import type { DeviceHeaderData } from "@quarvel/features/home-network/line-controls";
import { ConnectedDeviceStatus } from "@quarvel/features/home-network/names";
import type { Card } from "../../frame/pages";
import { shownNumber, viewOf } from "../device-hub/view";
import { householdsOf } from "../household/households";
import { profiles } from "../household/views";
import { LINE_STATES } from "../services/lines";
import { devicePictureUrl } from "../shop/catalogue/devices";
import { isUpgradeOffered } from "../upgrade/eligibility";

const card: Card = (call) => {
  const { line, state, say } = viewOf(call);
  // Takes the first profile in any household that isn't ACTIVE and lists this line. A profile
  // without mobilityDevices never matches.
  const pausedBy = householdsOf(call)
    .flatMap((household) => profiles(call, household))
    .find(
      ({ status, mobilityDevices }) =>
        status !== ConnectedDeviceStatus.ACTIVE && mobilityDevices?.includes(line.ctn),
    );
  // Worked out for any state, but used only while the line is active.
  const upgrade = isUpgradeOffered(call, line) ? say("Ready to upgrade", "Listo para cambiar") : undefined;

  const data: DeviceHeaderData = {
    device: {
      name: line.name,
      model: line.device.name,
      lineNumber: shownNumber(line),
      imageUrl: devicePictureUrl(call, line.device),
      deviceProfileMsg:
        state === "active" && pausedBy
          ? say(`Paused with ${pausedBy.name}`, `En pausa con ${pausedBy.name}`)
          : undefined,
      ribbonText: state === "active" ? upgrade : LINE_STATES[state][call.language],
    },
  };
  return { data };
};

export default card;
