/*
 * Renders the title and subtitle above the call settings; both settings cards pass in their whole
 * data, of which these two texts are used.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import type { CallSettingsData } from "../cardData";

export function SettingsHead({ title, subtitle }: CallSettingsData) {
  const { textHeading, textBodySubtle } = useColors();
  return (
    <>
      <Text styleName="headingXsMedium" text={title} customStyle={{ color: textHeading }} />
      <Text styleName="bodySmRegular" text={subtitle} customStyle={{ color: textBodySubtle }} />
    </>
  );
}
