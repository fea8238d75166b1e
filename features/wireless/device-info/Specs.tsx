/*
 * Lists a device's specifications, section by section, as pairs of name and value. `Specs` fits
 * the content's specifications to the chosen variant before passing them on, while
 * `SpecificationList` draws whatever sections it is given and can be used without the shared
 * state.
 */
import { useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { InfoPage } from "./InfoPage";
import { getUpdatedDeviceSpecification, type SpecificationSection } from "./specifications";
import { useDeviceDetailsInfo } from "./state";

export function Specs() {
  const { content, currentVariant } = useDeviceDetailsInfo();
  // Without a chosen variant, both codes are passed on as empty strings.
  const { sku = "", upc = "" } = currentVariant ?? {};
  return (
    <InfoPage>
      <SpecificationList
        specifications={getUpdatedDeviceSpecification(content.specifications ?? [], sku, upc)}
      />
    </InfoPage>
  );
}

/**
 * Entry names serve as React keys, so they need to be unique within a section. A section without
 * `accordionData` shows its title alone.
 */
export const SpecificationList = ({ specifications }: { specifications: SpecificationSection[] }) =>
  specifications.map((section, index) => (
    <View key={index} style={styles.section}>
      <TextWithStyle styleName="headingSmBold" accessibilityRole="header" text={section.title} />
      {section.accordionData?.map(({ key, value }) => (
        <Specification key={key} name={key} value={value} />
      ))}
    </View>
  ));

function Specification({ name, value }: { name: string; value?: string | number }) {
  const { MEDIUM_EMPHASIS, GRAY_300 } = useColors();
  // With large text the name and value are stacked, as side by side they would leave each other
  // little room.
  const isStacked = useIsTextLarge();
  // "id:" marks a code for the content system and means nothing to a reader.
  const shown = String(value ?? "").replace(/^id:/, "");
  // Tested after the conversion to a string, so a value of 0 is shown as "0", while a missing
  // value or a bare "id:" drops the whole entry.
  if (!shown) return null;
  return (
    <View accessible style={[styles.entry, !isStacked && styles.pair, { borderColor: GRAY_300 }]}>
      <TextWithStyle styleName="bodyRegular" text={name} customStyle={{ color: MEDIUM_EMPHASIS }} />
      <TextWithStyle
        selectable
        styleName="bodyRegular"
        text={shown}
        customStyle={!isStacked && styles.value}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: Spacing.L },
  entry: { paddingVertical: Spacing.S, borderBottomWidth: 1 },
  pair: { flexDirection: "row", gap: Spacing.M },
  value: { flex: 1, textAlign: "right" },
});
