/*
 * Fills the place of the device list with a picture, a header and a description. Three cases share
 * one centred layout, and the words for each come from the card's labels without a fallback here.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { Words } from "@quarvel/ui/page-pieces";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { StatusLabels } from "../cardData";

const ids = createIdsMap(["spinner"], "statusContent");

/** Says why there is no list of devices. */
export function StatusContent({
  labels,
  restarting,
  offline,
}: {
  labels: StatusLabels;
  restarting: boolean;
  /**
   * Left undefined when the server says nothing, which counts as not offline.
   */
  offline?: boolean;
}) {
  // A restart is checked first, because the unit may be offline meanwhile and the spinner tells
  // more than an offline notice would.
  if (restarting) {
    return (
      <Status header={labels.restartHeader} description={labels.restartDescription}>
        <LoadingIndicator variation="spinner" size={IconSize._2XL} testID={ids.spinner} />
      </Status>
    );
  }
  // Neither restarting nor offline means that the list itself was empty.
  return offline ? (
    <Status header={labels.offlineHeader} description={labels.offlineDescription}>
      <MyQuarvelPictograms.WifiOff size={IconSize._2XL} />
    </Status>
  ) : (
    <Status header={labels.noDevicesHeader} description={labels.noDevicesDescription}>
      <MyQuarvelPictograms.Clock size={IconSize._2XL} />
    </Status>
  );
}

/**
 * The children are the picture, placed above both texts.
 */
const Status = ({
  header,
  description,
  children,
}: {
  header?: string;
  description?: string;
  children: ReactNode;
}) => (
  <View style={styles.status}>
    {children}
    <Words isCentered styleName="headingSmMedium" text={header} />
    <Words isCentered styleName="bodySmRegular" text={description} />
  </View>
);

const styles = StyleSheet.create({ status: { alignItems: "center", gap: Space._2Xs, paddingTop: Space.sm } });
