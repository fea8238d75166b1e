/*
 * Draws the bar that shows which address the plans are for and leads, when pressed, to the page
 * that the server named. The exported card decides whether there is anything to draw and whether a
 * flag puts the bar into a ribbon container, while the inner component draws the same bar in both
 * cases. Analytics leave it at two moments: a system event when the bar mounts, and a click report
 * at a press, ahead of the navigation.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useEffect } from "react";
import { FiberCardFsRibbonContainer } from "../FiberCardFsRibbonContainer";
import type { ServiceAddressCard } from "../records";

export const clickableServiceAddressTouchableOpacityTestId = getGeneratedTestID(
  "fiber",
  "clickableServiceAddress",
  "touchableOpacity",
);

/** The address that the plans are for. A press leads to another. */
export function FiberPdpServiceAddressCard({ index = 0, ...card }: ServiceAddressCard) {
  // Both hooks stand above the early returns, since React needs them called in the same order at
  // each render.
  const isFullScreen = useFeatureFlagEnabled("SVC_USE_FIBER_BUYFLOW_FS");
  const color = useColors("uiRibbonBackgroundWhite");
  // An empty string counts as missing too, so neither the lead-in nor the address is ever shown
  // without the other.
  if (!card.cardLabels?.addressLine || !card.cardData?.address) return null;
  if (!isFullScreen) return <FiberClickableServiceAddress {...card} />;
  return (
    <FiberCardFsRibbonContainer background={{ color }} cardSkeletonIndex={index}>
      <FiberClickableServiceAddress {...card} />
    </FiberCardFsRibbonContainer>
  );
}

/**
 * Mounting this sends the availability event, so it must not mount before there is an address to
 * show. The caller's early return sees to that.
 */
function FiberClickableServiceAddress({ cardData = {}, cardLabels = {}, cardAnalytics }: ServiceAddressCard) {
  const styles = useStyles();
  const event = cardAnalytics?.systemEvent?.checkAvailability;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each address
  useEffect(() => {
    if (event) AnalyticsManager.sendRNSystemEvent(event);
  }, []);

  function onPress() {
    reportClick(cardAnalytics?.linkClick?.serviceAddressBarButton);
    // Without a navigationUrl the press is still reported, but the customer stays on the page.
    if (cardData.navigationUrl) rootNavigation.navigate(screenFromServer(cardData.navigationUrl));
  }
  return (
    <PressableSurface
      testID={clickableServiceAddressTouchableOpacityTestId}
      onPress={onPress}
      style={(pressed) => [styles.bar, pressed && styles.pressed]}
    >
      <MyQuarvelIcons.Pinpoint size={IconSize._MD} colorKey="iconNeutral" />
      <Text styleName="bodySmRegular" numberOfLines={1} customStyle={styles.line}>
        {cardLabels.addressLine}{" "}
        <Text styleName="bodySmMedium" text={cardData.address} customStyle={styles.address} />
      </Text>
    </PressableSurface>
  );
}

/**
 * The line may shrink, so a long address is cut at its single line and does not push the pin out
 * of the row.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: Space.xs,
    minHeight: 44,
    marginTop: Space.xs,
    paddingHorizontal: Space.lg,
  },
  pressed: { opacity: Opacity._80 },
  line: { flexShrink: 1, color: colors.textBody },
  address: { color: colors.textLink },
}));
