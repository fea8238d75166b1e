import { useSend } from "@quarvel/core/sending";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import type { NewDeviceVisit } from "../names";
import { text } from "../texts";
import { type DeviceCategory, ERROR_TOAST_AUTO_DISMISS_TIMEOUT_SEC } from "./category";
import { onPress, validateCart } from "./pressCategory";

const sayThatItFailed = () =>
  showToast({
    title: text("newDevice.cartNotAsked"),
    text: text("newDevice.tryAgain"),
    iconType: ToastIconType.ERROR_ALERT_ICON,
    toastCustomTimeout: ERROR_TOAST_AUTO_DISMISS_TIMEOUT_SEC,
  });

/** The ways on from the categories. While the cart is asked for one of them, further presses do nothing. */
export function useCategoryPress(visit: NewDeviceVisit = {}) {
  const { send } = useSend((open: () => ReturnType<typeof validateCart>) => open(), {
    onFailed: sayThatItFailed,
  });
  return {
    openCategory: (category: DeviceCategory) => void send(() => onPress(category, visit)),
    openWithCart: (goOn: () => void) => void send(() => validateCart(goOn)),
  };
}
