import { getFormattedUSPhoneNumber } from "@quarvel/core/utils/pure";
import { showAlert } from "@quarvel/platform/alert";
import { text } from "./texts";

/** To be dialled on another phone. */
export const showNumber = (number: string) =>
  showAlert({
    title: text("phoneCall.impossible"),
    message: text("phoneCall.number", { number: getFormattedUSPhoneNumber(number, false) }),
    dismiss: text("phoneCall.close"),
  });
