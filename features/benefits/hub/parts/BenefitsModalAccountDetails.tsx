/*
 * Draws the top of the benefits modal: a picture with a curved lower edge and, below it, the
 * programme's icon over one line of sponsorship text. The window's width feeds the curve, so the
 * edge is redrawn when the window changes. The subscription type decides which of the two texts
 * handed in is shown and in which style. Nothing is fetched or kept here; the caller prepares both
 * texts.
 */
import { KindrelSubscriptionType } from "@quarvel/features/benefits/membership";
import { useWindowSize } from "@quarvel/platform/appearance";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { SvgUriSupportFallback } from "@quarvel/ui/library/images/remote";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import type { BenefitsHubData } from "../hubData";
import { hubTestIds } from "../testIds";

/**
 * Exported because the loading skeleton in BenefitsModal takes the same height, so the space for
 * the picture is already held before it comes.
 */
export const PICTURE_HEIGHT = 260;
const EMBRACE_HEIGHT = 24;

type AccountDetails = Pick<
  BenefitsHubData,
  "headerImageUrl" | "iconUrl" | "subscriptionType" | "subHeader"
> & { title?: string };

/**
 * The caller gives title and subHeader their meaning: BenefitsModal passes the hub's own subHeader
 * as title and the worked-out thanks as subHeader.
 */
export function BenefitsModalAccountDetails({
  headerImageUrl = "",
  iconUrl,
  subscriptionType,
  subHeader,
  title,
}: AccountDetails) {
  // The width sets both the drawing's size and its viewBox, so one unit of the path is one point.
  // Only the curve's right end moves with it: at 390 the second arc runs from x 203.89 to 390.
  const { width } = useWindowSize();
  const { FLOATING_CARD, ALWAYS_COBALT, ALWAYS_QUARVEL_BLUE } = useColors();
  // A subscription type that is missing counts as not Kindrel and gets subHeader in bold.
  const isKindrel = subscriptionType === KindrelSubscriptionType.KINDREL;
  return (
    <View>
      <View style={[styles.picture, { backgroundColor: ALWAYS_COBALT }]}>
        <RemoteImage uri={headerImageUrl} resizeMode="cover" style={styles.picture} />
        <Embrace width={width} color={FLOATING_CARD} />
      </View>
      <View style={styles.sponsorship}>
        <SvgUriSupportFallback
          testID={hubTestIds.bHHeaderSvgTestId}
          uri={iconUrl}
          width={Spacing.XL}
          height={Spacing.XL}
          fill={ALWAYS_QUARVEL_BLUE}
        />
        <TextWithStyle
          testID={hubTestIds.bHSponsorshipTextTestId}
          styleName={isKindrel ? "bodySmRegular" : "headingBold"}
          customStyle={styles.centred}
          text={isKindrel ? title : subHeader}
        />
      </View>
    </View>
  );
}

/** The soft edge with which the content seems to hold the picture above it. */
const Embrace = ({ width, color }: { width: number; color: string }) => (
  <Svg
    testID="embrace_testID"
    width={width}
    height={EMBRACE_HEIGHT}
    viewBox={`0 0 ${width} ${EMBRACE_HEIGHT}`}
    style={styles.embrace}
  >
    <Path
      fill={color}
      fillRule="evenodd"
      d={`M0 0.21Q98 23.47 203.89 23.47Q292 23.47 ${width} 4.5V${EMBRACE_HEIGHT}H0Z`}
    />
  </Svg>
);

const styles = StyleSheet.create({
  picture: { width: "100%", height: PICTURE_HEIGHT },
  // A point lower than the picture, so that no hairline shows between them.
  embrace: { position: "absolute", bottom: -1 },
  sponsorship: { alignItems: "center", gap: Spacing.XS, paddingTop: Spacing.M, paddingHorizontal: Spacing.L },
  centred: { textAlign: "center" },
});
