/*
 * Lists the lines of an account and, on a press, either goes on with that line's upgrade or tells
 * that the line is locked. The lines come in as a prop; a bill payment, an order or a lock change
 * starts a refresh, whose outcome can reach this component only through new props. The press
 * handler and the focus effect share the isLeaving ref: pick sets it when a press leads elsewhere,
 * and regained focus clears it. Feature checks choose among the variants of header and row.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { WalStatus } from "@quarvel/core/types";
import { isRecord } from "@quarvel/core/utils/pure";
import type { ChooseCurrentDeviceParams, DeviceSelectionItem } from "@quarvel/features/upgrade/state";
import { Page } from "@quarvel/frame/pages/plain-page";
import { UpdateTriggers, useReloadAfter } from "@quarvel/frame/pages/real-time-updates";
import { isScreenReaderOn } from "@quarvel/platform/accessibility";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useToastMessage } from "@quarvel/ui/library/toast";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { goOnWithLine, hasSharedProductPage } from "./goOnWithLine";
import { ChooseCurrentDeviceListFSHeader, ChooseCurrentDeviceListHeader } from "./headers";
import { refreshUpgradeLines } from "./lines";
import {
  handleLockedItemPress,
  usePerformActionOnBanLockStateChange,
  type WalToastAnalytics,
} from "./lockedLine";
import type { UpgradeParams } from "./names";
import {
  ChooseCurrentDeviceFSItem,
  ChooseCurrentDeviceItem,
  ChooseCurrentDeviceItemWalSupport,
} from "./rows";
import { AddNewLineButton, type CountdownBannerCardProps, useAALSaleEventConfig } from "./saleEvent";
import { sortDevices } from "./sortDevices";
import { chooseCurrentDeviceIds, rowTestId } from "./testIds";

/** On the site or on another page, while this one lies beneath. */
const CHANGING_ELIGIBILITY = [UpdateTriggers.BILL_PAY_STATUS_CHANGED, UpdateTriggers.ORDER_OCCURRED];

interface ChooseCurrentDeviceProps {
  lines: ChooseCurrentDeviceParams;
  params: UpgradeParams;
}

/** The customer's lines with their phones: a press on one goes on with its upgrade. */
export function ChooseCurrentDevice({ lines, params }: ChooseCurrentDeviceProps) {
  const { items, texts, analytics } = lines;
  const { ctn, categoryName } = params;
  // ctn is only the starting value, read at mount. A later change of it takes effect because
  // DeviceUpgradeModalPage uses ctn as this component's key.
  const [selected, setSelected] = useState(ctn);
  const knowsLocks = featureFlagsManager.getFeatureFlag("SVC_DEVICE_SELECTION_WAL_SUPPORT");
  const isNewer = hasSharedProductPage();
  const saleEventConfig = useAALSaleEventConfig(params.isSaleEventCard);
  const banner = saleEventConfig.aalSaleEventConfig?.countdownBannerCardProps;
  const toastMethods = useToastMessage();
  usePerformActionOnBanLockStateChange(refreshUpgradeLines);
  useReloadAfter(CHANGING_ELIGIBILITY, refreshUpgradeLines);

  // A second press would open the next page twice.
  const isLeaving = useRef(false);
  useFocusEffect(
    useCallback(() => {
      isLeaving.current = false;
    }, []),
  );

  async function pick(line: DeviceSelectionItem) {
    if (isLeaving.current) return;
    // Both conditions count: with the flag off, a locked line goes on like any other. This branch
    // leaves isLeaving false, so the row can be pressed again.
    if (knowsLocks && line.walStatus === WalStatus.LOCKED) {
      // Perhaps it is free by now: then the next press goes on.
      void refreshUpgradeLines();
      return handleLockedItemPress({
        isScreenReaderEnabled: await isScreenReaderOn(),
        toastMethods,
        toastLabels: texts.walToastLabels,
        walToastAnalytics: analytics.walToastAnalytics as WalToastAnalytics | undefined,
      });
    }
    const { isNativeFlow, url } = line.deviceUpgradeInfo?.callToAction ?? {};
    // Set only if the press leads somewhere. With neither a native flow nor a url the page keeps
    // its focus, so nothing would clear the flag and later presses would be ignored.
    isLeaving.current = !!isNativeFlow || !!url;
    setSelected(line.subscriberNumber);
    goOnWithLine(line, items, params);
  }

  // By the line that was asked for: one that is picked stays where it was pressed.
  const listed = sortDevices(ctn, items, !!categoryName, categoryName);
  const Header = isNewer ? ChooseCurrentDeviceListFSHeader : ChooseCurrentDeviceListHeader;
  return (
    <Page>
      <Header
        countdownBannerCardProps={isRecord(banner) ? (banner as CountdownBannerCardProps) : undefined}
      />
      <View testID={chooseCurrentDeviceIds.flatlist} style={styles.rows}>
        {listed.map((line, index) => {
          // Positions for screen readers count from 1: of 3 rows the first has 1 and the last 3,
          // while the test id takes the index from 0.
          const shared = {
            isSelected: line.subscriberNumber === selected,
            onSelectDevice: pick,
            deviceIdForAccessibility: index + 1,
            numOfDevicesForAccessibility: listed.length,
            testID: rowTestId(index, knowsLocks),
          };
          // Kept out of shared, since React wants a key given directly and not in a spread. The
          // number keeps a row's identity when the order changes.
          const key = line.subscriberNumber;
          // Lock support is decided before isNewer here, whereas the header goes by isNewer alone.
          if (knowsLocks)
            return (
              <ChooseCurrentDeviceItemWalSupport
                key={key}
                {...shared}
                deviceItem={line}
                lockedItemAccessibilitySuffixText={texts.lockedItemAccessibilitySuffixText ?? ""}
              />
            );
          const Row = isNewer ? ChooseCurrentDeviceFSItem : ChooseCurrentDeviceItem;
          return (
            <Row
              key={key}
              {...shared}
              deviceParams={line}
              deviceImage={line.deviceImage}
              eligibilityLblText={line.deviceUpgradeInfo?.bannerText}
            />
          );
        })}
      </View>
      <AddNewLineButton
        text={texts.addALineButtonText}
        analytics={analytics}
        saleEventConfig={saleEventConfig}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ rows: { gap: Space.sm } });
