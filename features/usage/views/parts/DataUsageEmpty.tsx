/*
 * Tells the customer that there is no data to show, with a description from the caller. It is a
 * small block inside an accordion, or a larger one with a pictogram that fills a page.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { text } from "../texts";

/** Nothing was used. `isPage` where that is all that a screen has to say. */
export function DataUsageEmpty({ description, isPage = false }: { description: string; isPage?: boolean }) {
  const styles = useStyles();
  return (
    <View style={[styles.block, isPage && styles.page]}>
      {isPage && <MyQuarvelPictograms.HighMeter size={96} />}
      <Text
        styleName={isPage ? "headingLgBold" : "headingXsMedium"}
        text={text("dataUsage.noDataToShowLabel")}
        customStyle={styles.title}
      />
      <Text styleName="bodySmRegular" text={description} customStyle={styles.description} />
    </View>
  );
}

/**
 * The page style is laid over the block. In React Native paddingVertical outranks padding, so a
 * page keeps the block's padding above and below and takes the larger one only at its sides.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  block: { alignItems: "center", gap: Space._2Xs, paddingVertical: Space.md },
  page: { flexGrow: 1, justifyContent: "center", gap: Space.sm, padding: Space.xl },
  title: { color: colors.textHeading, textAlign: "center" },
  description: { color: colors.textBodySubtle, textAlign: "center" },
}));
