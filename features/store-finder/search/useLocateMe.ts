/*
 * Reads the phone's position on request and passes its coordinates to the caller, or shows a
 * warning toast that suggests searching by name.
 */
import { useSend } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import type { Coordinates } from "@quarvel/platform/location";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { findPosition } from "./position";
import { text } from "./texts";

const tellUnknown = () =>
  showToast({
    title: text("storeSearch.positionUnknown"),
    text: text("storeSearch.searchInstead"),
    iconType: ToastIconType.WARNING,
  });

/** For a button that takes the finder to the customer. While the position is read, further presses do nothing. */
export function useLocateMe(onLocated: (coords: Coordinates) => void) {
  const { send, isSending } = useSend(
    async (): Promise<ServiceResult<Coordinates>> => {
      const coords = (await findPosition())?.coords;
      // No position is turned into a failure result, so that it reaches onFailed and the toast
      // instead of onLocated.
      return coords ? [undefined, coords] : [new Error("The position is not known"), undefined];
    },
    { onSent: onLocated, onFailed: tellUnknown },
  );
  return { locate: () => void send(), isLocating: isSending };
}
