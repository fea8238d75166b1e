/*
 * Offers pause, resume and refresh for an active line; in any other state there is no card. The
 * line's standing gives the status and the end of a pause, and a note names the paused group if
 * the line belongs to one.
 */
import type { ControlCenterData } from "@quarvel/features/home-network/line-controls";
import { ConnectedDeviceStatus } from "@quarvel/features/home-network/names";
import type { Card } from "../../frame/pages";
import { viewOf } from "../device-hub/view";
import { pausedGroupOf, standingOfLine } from "../household/status";
import { linkClick } from "../services/reports";

const SUPPORT = "/myquarvelapp/virtual/support";

const card: Card = (call) => {
  const { line, state, say } = viewOf(call);
  if (state !== "active") return undefined;
  const { status, pausedUntil } = standingOfLine(call, line.ctn);
  const isBlocked = status === ConnectedDeviceStatus.BLOCKED;
  // The note promises that resuming the group brings the line back, so a blocked line gets none,
  // even if a group of its is paused.
  const pausedWith = isBlocked ? undefined : pausedGroupOf(call, line.ctn)?.name;

  const data: ControlCenterData = {
    title: say("Connection", "Conexión"),
    ctn: line.ctn,
    state: status,
    pausedUntil,
    note:
      pausedWith &&
      say(
        `Resume ${pausedWith} to bring this line back.`,
        `Reanuda ${pausedWith} para reconectar esta línea.`,
      ),
    pause: {
      pauseClick: linkClick("Pause data", `${SUPPORT}/pausedurationprofile/modal`),
      resumeClick: linkClick("Resume data", "/myquarvelapp/virtual/wireless/devicedetails"),
    },
    refresh: {
      label: say("Refresh connection", "Actualizar la conexión"),
      linkClick: linkClick("Refresh connection", `${SUPPORT}/wireless/refreshconnection/start`),
    },
  };
  return { data };
};

export default card;
