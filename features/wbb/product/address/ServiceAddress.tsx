/*
 * Shows the address of the offer as a bar to press, together with the sheet that explains how to
 * change it. The outer component reads label, address and sheet texts from the feed and hands them
 * down as props. A press reports a click and then opens the sheet by its id, so `SheetManager` and
 * the sheet must be given the same `actionSheetId`; both take it from the same props here.
 */
import { isFontScaleOverThreshold } from "@quarvel/core/utils/pure";
import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import { getServiceAddress, useTolerantWbbFeed, type WbbLabels } from "@quarvel/features/wbb/feed";
import type { WbbFullAddress } from "@quarvel/features/wbb/names";
import { useFontScale } from "@quarvel/platform/appearance";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { getStylesWithColorsHook, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { Words } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import { createServiceAddressBarLinkClickAnalyticIDs } from "../analyticsIds";
import { productTestIds as ids } from "../testIds";
import { ChangeAddressActionSheet } from "./ChangeAddressActionSheet";

interface ServiceAddressProps {
  /** Of the sheet that tells how to change the address. Each page has its own. */
  actionSheetId: string;
  /**
   * Serves twice: as the page on which the bar is pressed, and as the destination when the sheet
   * is closed again.
   */
  analyticsPageId: string;
  analyticsServiceAddressButtonComponentId: string;
  onOpen?: () => void;
  onClose?: () => void;
  onContactSupport: () => void;
}

/** Names the address that the offer is for. */
export function ServiceAddress(props: ServiceAddressProps) {
  // There may be no feed, hence the empty object: label, address and sheet texts are then
  // undefined, and the bar is rendered all the same.
  const { labels, addressInfo } = useTolerantWbbFeed() ?? {};
  const { serviceAddressLabel, addressServiceModal } = labels?.serviceAddressSection ?? {};
  return (
    <View testID={ids.serviceAddressHeaderTestId}>
      <ServiceAddressHeader
        {...props}
        serviceAddressLabel={serviceAddressLabel}
        fullAddress={addressInfo?.fullAddress}
        sheetData={addressServiceModal}
      />
    </View>
  );
}

interface ServiceAddressHeaderProps extends ServiceAddressProps {
  serviceAddressLabel?: string;
  fullAddress?: WbbFullAddress;
  /**
   * Without it the sheet can still be opened. Its section is then empty, and the support button
   * falls back on the app's own text.
   */
  sheetData?: NonNullable<WbbLabels["serviceAddressSection"]>["addressServiceModal"];
}

/**
 * What is not named here, namely the sheet's id and the callbacks, is gathered in `sheet` and
 * spread onto `ChangeAddressActionSheet`. A prop added to `ServiceAddressProps` goes there as
 * well, unless it is taken out here.
 */
function ServiceAddressHeader({
  serviceAddressLabel,
  fullAddress,
  sheetData,
  analyticsPageId,
  analyticsServiceAddressButtonComponentId,
  ...sheet
}: ServiceAddressHeaderProps) {
  const styles = useStyles();
  const { linkClick } = useWbbAnalytics();

  function explain() {
    linkClick(
      createServiceAddressBarLinkClickAnalyticIDs(analyticsPageId, analyticsServiceAddressButtonComponentId),
    );
    SheetManager.show(sheet.actionSheetId);
  }

  return (
    <>
      <PressableSurface
        testID={ids.serviceAddressTestId}
        onPress={explain}
        style={(pressed) => [styles.bar, pressed && styles.pressed]}
      >
        <ServiceAddressView
          serviceAddressLabel={serviceAddressLabel}
          addressLabel={getServiceAddress(fullAddress).trim()}
        />
      </PressableSurface>
      <ChangeAddressActionSheet
        {...sheet}
        rootAnalyticsPageId={analyticsPageId}
        changeAddressLabels={sheetData}
      />
    </>
  );
}

/** Side by side, or one under the other where the text is enlarged. */
function ServiceAddressView(props: { serviceAddressLabel?: string; addressLabel: string }) {
  const styles = useStyles();
  // When stacked, the `row` style is left out, and with it the gap. The default column direction
  // of a `View` then puts the label above the address.
  const isStacked = isFontScaleOverThreshold(useFontScale());
  return (
    <View testID={ids.serviceAddressViewTestId} style={[styles.words, !isStacked && styles.row]}>
      <Words styleName="bodySmRegular" color="textBodySubtle" text={props.serviceAddressLabel} />
      <Words styleName="bodySmMedium" numberOfLines={1} text={props.addressLabel} />
    </View>
  );
}

/**
 * The bar has a `minHeight` and not a fixed height, so it can grow when the two texts are stacked.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  bar: {
    minHeight: 44,
    justifyContent: "center",
    paddingHorizontal: Space.lg,
    paddingVertical: Space.xs,
    backgroundColor: colors.uiRibbonBackgroundGray,
  },
  pressed: { opacity: Opacity._80 },
  words: { alignItems: "center", justifyContent: "center" },
  row: { flexDirection: "row", gap: Space._2Xs },
}));
