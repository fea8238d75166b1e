/*
 * Draws a product page's title in the color of the header around it, or in the theme's color when
 * that header names none. A missing title stays at opacity 0, whatever titleOpacity says.
 */
import { HeaderLookContext } from "@quarvel/frame/navigation/headers/app-header";
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/theme";
import { useContext } from "react";

function useTitleColor() {
  const { HIGH_EMPHASIS } = useColors();
  return useContext(HeaderLookContext).color ?? HIGH_EMPHASIS;
}

/** Fades in while the product's own title scrolls away. */
export function PdpHeaderTitle({ title, titleOpacity }: { title: string; titleOpacity: number }) {
  const color = useTitleColor();
  return (
    <Text
      animated
      styleName="headingSmBold"
      text={title}
      customStyle={{ color, opacity: title ? titleOpacity : 0 }}
    />
  );
}
