/*
 * Shows a store's address and phone number as two rows, each with an icon, the fact and a button
 * that acts on it. Both rows come from one component, which renders nothing without its fact and
 * leaves out the button without a button label, so the parent hides parts by passing undefined. A
 * press first reports the link click, then opens the map or the phone. With very large text the
 * button moves below the fact.
 */
import { useIsFontFactorOverThreshold } from "@quarvel/core/utils/hooks";
import { openPhone } from "@quarvel/core/utils/urls";
import type { StoreDetailsAnalytics } from "@quarvel/features/store-finder/names";
import { sendLinkClickAnalytics } from "@quarvel/features/store-finder/records";
import type { MapPoint } from "@quarvel/platform/map";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { LocationPinPointIcon } from "@quarvel/ui/icons/outline-b";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { openDefaultMap } from "./openDefaultMap";
import { findAStoreAddressAndPhoneTestIds } from "./testIds";

const phoneIcon = (width: number, height: number) => <MyQuarvelIcons.Phone width={width} height={height} />;

interface FindAStoreAddressAndPhoneProps {
  /**
   * Without a point the map button is left out even when its label is given; the address still
   * shows.
   */
  coordinates?: MapPoint;
  physicalAddress?: string;
  phoneNumber?: string;
  mapItLabel?: string;
  callLabel?: string;
  /**
   * Narrowed to the two link clicks used here, so the page can pass its whole analytics object.
   */
  analytics: Pick<StoreDetailsAnalytics, "mapItLinkClickAnalyticsV2" | "callLinkClickAnalyticsV2">;
}

export function FindAStoreAddressAndPhone({
  coordinates,
  physicalAddress,
  phoneNumber,
  mapItLabel,
  callLabel,
  analytics,
}: FindAStoreAddressAndPhoneProps) {
  return (
    <View style={styles.rows}>
      <IconTextAndButton
        icon={<LocationPinPointIcon />}
        label={physicalAddress}
        buttonLabel={coordinates && mapItLabel}
        onPressCallBack={() => {
          // Reported first, since the next call can take the customer out of the app.
          sendLinkClickAnalytics(analytics.mapItLinkClickAnalyticsV2);
          openDefaultMap(coordinates);
        }}
      />
      <IconTextAndButton
        icon={phoneIcon(21, 21)}
        label={phoneNumber}
        buttonLabel={callLabel}
        onPressCallBack={(phone) => {
          sendLinkClickAnalytics(analytics.callLinkClickAnalyticsV2);
          // The row hands back its own label, so the number that is called is the one on display.
          // The result is not awaited.
          void openPhone(phone);
        }}
      />
    </View>
  );
}

interface IconTextAndButtonProps {
  icon: ReactNode;
  label?: string;
  /**
   * When absent or empty, the row stays but has no button.
   */
  buttonLabel?: string;
  /** Gets the row's text. */
  onPressCallBack: (label: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A fact and what one can do with it. Without the fact there is no row. */
function IconTextAndButton({
  icon,
  label,
  buttonLabel,
  onPressCallBack,
  containerStyle,
}: IconTextAndButtonProps) {
  const { HIGH_EMPHASIS, BLUE } = useColors();
  // Past the threshold the row turns into a column. The fact then drops flex: 1 as well, which in
  // a column would act on its height instead of its width.
  const { isFontFactorOverThreshold } = useIsFontFactorOverThreshold();
  // Placed after the hooks, because React needs them called in the same order on each render, also
  // when the label only arrives later. An empty label counts as none.
  if (!label) return null;
  return (
    <View
      testID={findAStoreAddressAndPhoneTestIds.container}
      style={[styles.row, !isFontFactorOverThreshold && styles.sideBySide, containerStyle]}
    >
      <View style={[styles.fact, !isFontFactorOverThreshold && styles.wide]}>
        {icon}
        <TextWithStyle
          styleName="bodyRegular"
          text={label}
          testID={findAStoreAddressAndPhoneTestIds.label}
          customStyle={[styles.wide, { color: HIGH_EMPHASIS }]}
        />
      </View>
      {!!buttonLabel && (
        <Touchable
          testID={findAStoreAddressAndPhoneTestIds.button}
          hitSlop={Spacing["2XS"]}
          onPress={() => onPressCallBack(label)}
          style={[styles.button, { borderColor: BLUE }]}
        >
          <TextWithStyle styleName="bodySmMedium" text={buttonLabel} customStyle={{ color: BLUE }} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * In the column layout alignSelf keeps the button as wide as its words; by default it would
 * stretch across the row. In the fact, wide lets a long address wrap in the space beside the icon.
 */
const styles = StyleSheet.create({
  rows: { paddingHorizontal: Spacing.M, paddingTop: Spacing.L },
  row: { gap: Spacing.S, marginBottom: Spacing.L },
  sideBySide: { flexDirection: "row", alignItems: "center" },
  fact: { flexDirection: "row", alignItems: "center", gap: Spacing.S },
  wide: { flex: 1 },
  button: {
    alignSelf: "flex-start",
    paddingHorizontal: Spacing.M,
    paddingVertical: Spacing.XS,
    borderWidth: 1.5,
    borderRadius: BorderRadius.S,
  },
});
