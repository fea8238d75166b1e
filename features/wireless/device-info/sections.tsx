/*
 * Draws the parts of the device details page: a title with its text, the overview, the key
 * features and the contents of the box. Features builds its rows from FeatureLabelInfo, while
 * InTheBox first brings its items to one shape with inTheBoxItem. Nothing here reads the store:
 * the data come in as props and the colours from the theme.
 */
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { Icon } from "./Icon";
import type { BoxItem, KeyFeature } from "./state";

const ICON_SIZE = 24;

/**
 * The testID is also the stem for the two texts within: "feature-0" gives "feature-0-title" and
 * "feature-0-info". The info is cut after three lines.
 */
export function FeatureLabelInfo({ testID, title, info }: { testID: string; title: string; info: string }) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  return (
    <View testID={testID} style={styles.shrinking}>
      <TextWithStyle
        testID={`${testID}-title`}
        accessibilityLabel={title}
        styleName="bodyMedium"
        text={title}
        customStyle={{ color: HIGH_EMPHASIS }}
      />
      <TextWithStyle
        testID={`${testID}-info`}
        accessibilityLabel={info}
        styleName="bodySmRegular"
        numberOfLines={3}
        text={info}
        customStyle={{ color: MEDIUM_EMPHASIS }}
      />
    </View>
  );
}

export function Overview({ overviewDescription }: { overviewDescription: string }) {
  const { HIGH_EMPHASIS } = useColors();
  return <HtmlRenderContent htmlText={overviewDescription} customStyle={{ color: HIGH_EMPHASIS }} />;
}

/**
 * iconUrl is taken off before the rest of a feature is spread into FeatureLabelInfo. The icon's
 * box is drawn even without a URL, so that the titles stay aligned.
 */
export function Features({ title, features }: { title: string; features: KeyFeature[] }) {
  // Without features the title goes too, so no heading stands over an empty list.
  if (features.length === 0) return null;
  return (
    <View style={styles.features}>
      <TextWithStyle styleName="bodySmMedium" text={title} />
      {features.map(({ iconUrl, ...feature }, index) => (
        <View key={index} style={[styles.row, styles.centred]}>
          <View style={styles.icon}>
            {!!iconUrl && <Icon uri={iconUrl} width={ICON_SIZE} height={ICON_SIZE} />}
          </View>
          <FeatureLabelInfo testID={`feature-${index}`} {...feature} />
        </View>
      ))}
    </View>
  );
}

/**
 * Gives both spellings one shape: "Charger" becomes { subtitle: "Charger" }, and an object passes
 * through unchanged.
 */
export const inTheBoxItem = (item: BoxItem) => (typeof item === "string" ? { subtitle: item } : item);

export const InTheBox = ({ items }: { items: BoxItem[] }) => (
  <View style={styles.items}>
    {items.map(inTheBoxItem).map(({ subtitle }, index) => (
      <View key={index} style={styles.row}>
        <TextWithStyle aria-hidden styleName="bodyRegular" text="•" />
        <TextWithStyle styleName="bodyRegular" text={subtitle} customStyle={styles.shrinking} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  shrinking: { flexShrink: 1 },
  features: { gap: Spacing.M },
  items: { gap: Spacing.XS },
  row: { flexDirection: "row", gap: Spacing.S },
  centred: { alignItems: "center" },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
});
