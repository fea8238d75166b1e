/*
 * Forwards its properties to the design system's colour option; the test ID is set last, so it
 * wins over one passed in.
 */
import { type ColorOptionProps, ColorOption as DesignColorOption } from "@quarvel/ui/design-system/button";
import { colorOptionIds } from "./testIds";

export type { ColorOptionProps };

/** A device's colour to choose. */
export const ColorOption = (props: ColorOptionProps) => (
  <DesignColorOption {...props} testID={colorOptionIds.touchableOpacity} />
);
