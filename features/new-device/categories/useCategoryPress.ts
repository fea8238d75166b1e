import { useSend } from "@quarvel/core/sending";
import { useState } from "react";
import type { NewDeviceVisit } from "../names";
import type { DeviceCategory } from "./category";
import { onPress, validateCart } from "./pressCategory";

/** The ways on from the categories. While the cart is asked for one of them, further presses do nothing. */
export function useCategoryPress(visit: NewDeviceVisit = {}) {
  const [pressed, setPressed] = useState<string>();
  const { send, isSending } = useSend(async (open: () => Promise<unknown>, category?: string) => {
    setPressed(category);
    await open();
    return [undefined, true];
  });
  return {
    openCategory: (category: DeviceCategory) => void send(() => onPress(category, visit), category.name),
    openWithCart: (goOn: () => void) => void send(() => validateCart(goOn)),
    /** The category whose phones are on their way. */
    opening: isSending ? pressed : undefined,
  };
}
