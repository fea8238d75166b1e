/*
 * Fills a device screen that has no device, choosing one of three views by the reason for the
 * absence. A failed load offers a retry through reload, a running load shows placeholder blocks,
 * and anything else says that the device is gone.
 */
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { View } from "react-native";
import { text } from "./texts";
import type { DeviceInfo } from "./useDevicesInfo";

/**
 * Heights of the placeholder blocks from top to bottom. They also serve as React keys, so two
 * equal heights would clash.
 */
const BLOCK_HEIGHTS = [200, 96, 180];

/** Stands in a screen's place while it has no device. */
export function DeviceNotShown({ absence, reload }: Pick<DeviceInfo, "absence" | "reload">) {
  const styles = useStyles();
  if (absence === "failed") {
    return (
      <View style={styles.page}>
        <PageError title={text("homeDevices.notLoaded")} onRetry={reload} />
      </View>
    );
  }
  // The blocks carry no words, so the container is a single accessible element whose label tells
  // screen readers about the load.
  if (absence === "loading") {
    return (
      <View accessible role="progressbar" aria-label={text("homeDevices.loading")} style={styles.page}>
        {BLOCK_HEIGHTS.map((height) => (
          <LoaderSkeletonElement key={height} fixedHeight={height} cornerRadius={BorderRadius._16} />
        ))}
      </View>
    );
  }
  // Reached for every reason but the two above, so a new reason shows these words until it gets a
  // branch of its own.
  return (
    <View style={[styles.page, styles.centred]}>
      <MyQuarvelIcons.Devices size={IconSize._4XL} colorKey="iconNeutralSubtle" />
      <Text
        styleName="headingLgBold"
        accessibilityRole="header"
        text={text("homeDevices.gone.title")}
        customStyle={styles.title}
      />
      <Text styleName="bodyBaseRegular" text={text("homeDevices.gone.text")} customStyle={styles.text} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: {
    flex: 1,
    gap: Space.md,
    padding: Space.md,
    paddingTop: Space.xl,
    backgroundColor: colors.uiRibbonBackgroundGray,
  },
  centred: { alignItems: "center", justifyContent: "center", gap: Space.xs },
  title: { textAlign: "center", color: colors.textHeading },
  text: { textAlign: "center", color: colors.textBodySubtle },
}));
