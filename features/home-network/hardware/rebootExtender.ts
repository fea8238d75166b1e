/*
 * Restarts one extender and tells in a toast how it went. The restart needs a record, so one is
 * made first if there is none; the awaited pair of error and status then leads to silence, a
 * refusal, a warning or a success.
 */
import {
  extenderRecord,
  initExtenderRebootPersistence,
  recordExtender,
  STILL_POLLING,
} from "@quarvel/features/home-network/gateway";
import { type HardwareDevice, RouterStatus } from "@quarvel/features/home-network/names";
import { refreshAfterRestart } from "@quarvel/features/home-network/restart";
import { refusalLine } from "@quarvel/frame/failure-words";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { text } from "./texts";
import { statusOf } from "./UnitStatus";

/** Tells the outcome wherever the customer is by then. */
export async function rebootExtender(ban: string, extender: HardwareDevice) {
  const { serialNo, name } = extender;
  // An extender that is offline has left no record, and without one it would not be rebooted.
  if (!extenderRecord(serialNo)) recordExtender(serialNo, { status: statusOf(extender), rebooting: false });

  const [error, status] = await initExtenderRebootPersistence(ban, serialNo);
  // Checked before the error, this status ends the run with neither a toast nor a refresh.
  if (status === STILL_POLLING) return;
  if (error)
    return warn(
      text("networkHardware.notRestarted", { name }),
      refusalLine(error) || text("networkHardware.tryLater"),
    );

  // Stands before the status check so that an extender which stayed offline brings a refresh, too.
  refreshAfterRestart();
  if (status !== RouterStatus.ONLINE)
    return warn(text("networkHardware.isAway", { name }), text("networkHardware.checkPower"));
  showToast({ iconType: ToastIconType.SUCCESS, title: text("networkHardware.isBack", { name }) });
}

const warn = (title: string, advice: string) =>
  showToast({ iconType: ToastIconType.WARNING, title, text: advice, showCloseButton: true });
