/*
 * Draws the contents of the detail sections: HTML texts, labelled features, the box contents and
 * warnings. Colors come from theme hooks, which run ahead of the checks for empty content so that
 * their order stays the same between renders. The layout styles are shared through one hook at the
 * end.
 */
import { Text, textStyles } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons, WarningTriangleFS } from "@quarvel/ui/icons/ds";
import { HtmlView } from "@quarvel/ui/library/html";
import { Words } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import { agnosticPdpDeviceDetailsFSCardTestIds as ids } from "../testIds";

/** The parts of a phone's details. Each takes no room where the catalogue has nothing to say. */

export function OverviewFS({ overviewHtml }: { overviewHtml?: string }) {
  const color = useColors("textBody");
  if (!overviewHtml) return null;
  return <HtmlView html={overviewHtml} baseStyle={{ ...textStyles.bodyBaseRegular, color }} />;
}

interface FeatureLabelInfoProps {
  testID: string;
  title: string;
  info: string;
}

/**
 * Unlike its neighbours it has no check for empty content, so the caller decides whether it
 * appears. The info is cut after three lines on screen, while its accessibility label keeps the
 * whole text.
 */
export function FeatureLabelInfoFS({ testID, title, info }: FeatureLabelInfoProps) {
  const styles = useStyles();
  return (
    <View testID={testID} style={styles.words}>
      <Text
        testID={`${testID}-title`}
        accessibilityLabel={title}
        styleName="subtitleSmBold"
        text={title}
        customStyle={styles.title}
      />
      <Text
        testID={`${testID}-info`}
        accessibilityLabel={info}
        styleName="bodySmRegular"
        numberOfLines={3}
        text={info}
        customStyle={styles.quiet}
      />
    </View>
  );
}

/**
 * The index in the key keeps equal items apart: two entries reading "Cable" at the start get
 * "Cable-0" and "Cable-1".
 */
export function InTheBoxFS({ items = [] }: { items?: { subtitle: string }[] }) {
  const styles = useStyles();
  if (items.length === 0) return null;
  return (
    <View testID={ids.InTheBoxFS} style={styles.list}>
      {items.map(({ subtitle }, index) => (
        <View key={`${subtitle}-${index}`} testID={ids.InTheBoxItem} style={styles.row}>
          <MyQuarvelIcons.Check size={IconSize._MD} colorKey="textBody" />
          <Words testID={ids.InTheBoxSubtitle} styleName="bodySmRegular" color="textBody" text={subtitle} />
        </View>
      ))}
    </View>
  );
}

interface WarningsProps {
  title?: string;
  /** HTML. */
  warningText?: string;
}

export function WarningsFS({ title, warningText }: WarningsProps) {
  const styles = useStyles();
  const color = useColors("textBodySubtle");
  // The text alone decides whether the warning shows; a title without it draws nothing.
  if (!warningText) return null;
  return (
    <View testID={ids.WarningsFS} style={styles.list}>
      <Words styleName="subtitleMedium" text={title} />
      <View style={styles.row}>
        <WarningTriangleFS width={20} height={20} />
        <View style={styles.words}>
          <HtmlView html={warningText} baseStyle={{ ...textStyles.bodySmRegular, color }} />
        </View>
      </View>
    </View>
  );
}

/**
 * In a row, flex: 1 gives the words the width left beside the icon, so that long texts wrap there
 * instead of running past the edge.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  words: { flex: 1, gap: Space._3Xs },
  title: { color: colors.textHeading },
  quiet: { color: colors.textBodySubtle },
  list: { width: "100%", gap: Space.xs },
  row: { flexDirection: "row", gap: Space.xs },
}));
