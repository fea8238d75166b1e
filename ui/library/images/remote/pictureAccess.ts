import { IS_WEB } from "@quarvel/core/utils/pure";
import type { ViewProps } from "react-native";

export type PictureAccessProps = Pick<ViewProps, "importantForAccessibility" | "accessibilityLabel">;

/** A picture without a name is decoration; browsers know no importance, only hidden or not. */
export function pictureAccess({ importantForAccessibility, accessibilityLabel }: PictureAccessProps) {
  const isHidden = importantForAccessibility === "no" || importantForAccessibility === "no-hide-descendants";
  return {
    ...(!IS_WEB && { importantForAccessibility }),
    ...(accessibilityLabel && { accessibilityLabel }),
    ...(isHidden && { "aria-hidden": true }),
  };
}
