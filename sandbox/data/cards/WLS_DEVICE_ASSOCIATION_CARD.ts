/*
 * Tells the customer which device on the home network is this line's, or asks them to find it. If
 * the homes have no devices there is nothing to choose from, and no card.
 */
import type { DeviceAssociationData } from "@quarvel/features/home-network/device-page";
import type { Card } from "../../frame/pages";
import { viewOf } from "../device-hub/view";
import { homesOf } from "../household/households";
import { cellularDevices } from "../household/views";

const card: Card = (call) => {
  const { line, say } = viewOf(call);
  const devices = homesOf(call).flatMap((home) => home.devices);
  if (devices.length === 0) return undefined;
  // The link is stored on the home device, as the line's ctn.
  const linked = devices.find(({ associatedCtn }) => associatedCtn === line.ctn);

  const data: DeviceAssociationData = {
    device: cellularDevices(call).find(({ ctn }) => ctn === line.ctn),
    heading: linked
      ? say(`On your Wi-Fi as ${linked.name}`, `En tu Wi-Fi como ${linked.name}`)
      : say("Does this device use your Wi-Fi?", "¿Este dispositivo usa tu Wi-Fi?"),
    cta: linked
      ? say("Change or unlink", "Cambiar o desvincular")
      : say("Find it on your network", "Búscalo en tu red"),
  };
  return { data };
};

export default card;
