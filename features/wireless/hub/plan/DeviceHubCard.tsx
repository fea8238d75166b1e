/*
 * Holds the frames in which the plan card appears: the normal card with its heading, the error
 * version built on top of it, and the animated card shown while the real one loads. The first two
 * share DeviceHubCard; LoadingCard uses FloatingCard directly, as it has no title.
 */
import { FloatingCard, HubText } from "@quarvel/features/wireless/hub-parts";
import { circle, fill, group, lottieDocument } from "@quarvel/ui/design-system/animation";
import { AppLottieView } from "@quarvel/ui/library/lottie";
import { darkModeColors, lightModeColors, Spacing, useDarkModeSelect } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { PlanError } from "./plan";

interface DeviceHubCardProps {
  title?: string;
  titleTestID?: string;
  children: ReactNode;
  testID?: string;
}

/**
 * The heading is shown in capitals, while the accessibility label keeps the original spelling,
 * since screen readers may spell out capitals letter by letter. The empty default lets toUpperCase
 * run when no title is given.
 */
export const DeviceHubCard = ({
  title = "",
  titleTestID = "planSectionCardTitle",
  children,
  testID = "deviceHubCard",
}: DeviceHubCardProps) => (
  <FloatingCard testID={testID} style={styles.card}>
    <HubText
      testID={titleTestID}
      text={title.toUpperCase()}
      accessibilityRole="header"
      accessibilityLabel={title}
      styleName="bodyLgMedium"
      colorKey="MEDIUM_EMPHASIS"
      customStyle={styles.title}
    />
    {children}
  </FloatingCard>
);

export const ErrorTemplate = ({ title, error }: { title?: string; error: PlanError }) => (
  <DeviceHubCard testID="planSectionError" title={title}>
    <View style={styles.error}>
      <HubText text={error.title} styleName="bodyMedium" customStyle={styles.centred} />
      <HubText text={error.message} colorKey="MEDIUM_EMPHASIS" customStyle={styles.centred} />
    </View>
  </DeviceHubCard>
);

/**
 * One cycle lasts 60 frames: the circle grows from 60% to its full size at frame 30 and is back at
 * 60% at frame 60. Start and end must match, or the loop would jump at each repeat.
 */
const pulse = (name: string, color: string) =>
  lottieDocument(name, 60, [
    group([circle(12), fill(color)], {
      scale: [
        [0, 60],
        [30, 100],
        [60, 60],
      ],
    }),
  ]);
/**
 * Both documents are built once, when the module loads, so that rendering picks a ready object
 * instead of making a new animation source each time.
 */
const loaderLight = pulse("deviceHubLoaderLight", lightModeColors.GRAY_300);
const loaderDark = pulse("deviceHubLoaderDark", darkModeColors.GRAY_300);

export function LoadingCard() {
  const source = useDarkModeSelect(loaderLight, loaderDark);
  return (
    <FloatingCard testID="deviceHubCard" style={styles.loading}>
      <View testID="loaderId">
        <AppLottieView source={source} autoPlay loop style={styles.loader} />
      </View>
    </FloatingCard>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: 0 },
  title: { letterSpacing: 0.5 },
  error: { gap: Spacing["2XS"], marginVertical: Spacing.XL },
  centred: { textAlign: "center" },
  loading: { minHeight: 300, justifyContent: "center" },
  loader: { width: "100%", height: 200 },
});
