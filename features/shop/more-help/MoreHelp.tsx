/*
 * Draws the help block: a header with an optional title above one card for each way to get help.
 * The data goes through `tilesOf`, which picks the tiles and binds their actions, and a `Stack`
 * sets them in a row or a column. The block measures its own width and passes it to the `Stack`,
 * so the arrangement can change after the first layout.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { Card, cardVerticalTileCardContainerMinWidth, GraphicShape } from "@quarvel/ui/design-system/card";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { View } from "react-native";
import { Stack } from "./Stack";
import { text } from "./texts";
import { type MoreHelpData, type Tile, tilesOf } from "./tiles";

const moreHelpContainerTestId = getGeneratedTestID("moreHelp", "Container");
const headerContainerTestId = getGeneratedTestID("header", "Container");

export function MoreHelp({ layout, ...data }: MoreHelpData & { layout?: string }) {
  const styles = useStyles();
  // Zero until the first layout. With no `layout` given, tiles do not fit into a width of 0, so
  // they start as a column and become a row once the measured width is enough: three tiles need 3
  // × the tile width + 2 × the gap. The layouts "row", "column" and "wrap" do not depend on this
  // width.
  const [containerWidth, setContainerWidth] = useState(0);
  return (
    <View
      testID={moreHelpContainerTestId}
      style={styles.block}
      onLayout={({ nativeEvent }) => setContainerWidth(nativeEvent.layout.width)}
    >
      <MoreHelpHeader showTitle={data.headers?.showTitle} />
      <Stack
        layout={layout}
        gap={Space.sm}
        maxWidth={containerWidth}
        itemWidth={cardVerticalTileCardContainerMinWidth}
      >
        {tilesOf(data).map((tile) => (
          <MoreHelpTile key={tile.label} {...tile} />
        ))}
      </Stack>
    </View>
  );
}

/**
 * Missing `headers` data arrives as undefined and takes the default, so the title goes away only
 * on an explicit false. The subtitle stays in both cases.
 */
function MoreHelpHeader({ showTitle = true }: { showTitle?: boolean }) {
  const styles = useStyles();
  return (
    <View testID={headerContainerTestId} style={styles.header}>
      {!!showTitle && (
        <Text
          accessibilityRole="header"
          styleName="headingSmBold"
          text={text("moreHelp.title")}
          customStyle={styles.title}
        />
      )}
      <Text styleName="bodySmRegular" text={text("moreHelp.subtitle")} customStyle={styles.subtitle} />
    </View>
  );
}

/**
 * The label is also the last part of the text key: "callUs" shows `moreHelp.callUs`. A new label
 * therefore needs a text of the same name in each language.
 */
function MoreHelpTile({ label, iconName, onPress }: Tile) {
  const styles = useStyles();
  const backgroundColor = useColors("uiButtonsPrimaryBg");
  return (
    <Card
      variation="verticalTile"
      onPress={onPress}
      graphic={{
        variation: "icon",
        iconName,
        colorKey: "iconInverseNeutral",
        graphicShape: GraphicShape.ROUND,
        backgroundColor,
      }}
      content={{
        items: [
          {
            inputType: "text",
            text: text(`moreHelp.${label}`),
            styleName: "headingXsMedium",
            customStyle: styles.label,
          },
        ],
      }}
    />
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  block: { gap: Space.lg },
  header: { gap: Space.xs },
  title: { color: colors.textHeading },
  subtitle: { color: colors.textBody },
  label: { color: colors.textHeading, textAlign: "center" },
}));
