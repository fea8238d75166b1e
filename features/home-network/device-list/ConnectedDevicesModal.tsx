/*
 * Shows a home's devices in a bottom sheet, split into current and previous ones and narrowed
 * further by filter pills. The store's devices for the given home pass through `devicesOfList` and
 * then `getDevices` before they reach the list. A pressed card is first reported, then remembered
 * in a ref while the sheet closes; its page opens only when the sheet is hidden. When there is
 * nothing to list, `NoDevices` decides between loading, an error and an empty text, and asks for
 * the home's devices if there are none.
 */
import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import { labelsOver } from "@quarvel/core/i18n";
import { useAppSelector } from "@quarvel/core/store";
import {
  getLoadedBan,
  ConnectedDevicesServiceStatus as Load,
  pdNetworkDevicesByBanSelector,
  pdTotalDailyUsageSelector,
  selectConnectedDevicesServiceStatus,
  showDevicesOf,
} from "@quarvel/features/home-network/household";
import {
  ConnectedDevicesScreens,
  DeviceGroupTypes,
  type NetworkDevice,
} from "@quarvel/features/home-network/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { LineDivider } from "@quarvel/ui/design-system/list";
import { Modal } from "@quarvel/ui/design-system/modal";
import { SegmentedControl } from "@quarvel/ui/design-system/segmented";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { ErrorCard } from "@quarvel/ui/library/errors";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { useEffect, useRef, useState } from "react";
import { FlatList, View } from "react-native";
import { DeviceDetailsCard } from "./DeviceDetailsCard";
import { DeviceFilterPills } from "./DeviceFilterPills";
import { type DeviceFilter, devicesOfList, getDevices, getDeviceTypeFilters } from "./deviceFilters";
import { text } from "./texts";

/** The one in view and two on each side. With the usual 21, every pill would draw a large home nearly whole. */
const SCREENS_DRAWN = 5;

/**
 * Words that the caller may supply; they are handed to `labelsOver` together with the built-in
 * texts.
 */
export interface ConnectedDevicesTexts {
  title?: string;
  currentLabel?: string;
  previousLabel?: string;
  /** What the whole home used in the last 24 hours. */
  totalUsage?: string;
}

/**
 * The sheet keeps `isVisible` and `toggleModal` for itself and passes the rest on to the list
 * inside it.
 */
interface ConnectedDevicesModalProps {
  isVisible: boolean;
  toggleModal: () => void;
  modalProps: ConnectedDevicesTexts;
  deviceTypes?: DeviceFilter[];
  /** "[[X]]" stands for the number of listed devices. */
  numberDeviceCountLabel?: string;
  /**
   * The home whose devices are listed; it also goes along to the device's page, and need not be
   * the one loaded last.
   */
  ban: string;
}

/** The devices of one home: those connected now and those seen before, narrowed by their kind. */
export function ConnectedDevicesModal({ isVisible, toggleModal, ...list }: ConnectedDevicesModalProps) {
  // A device's page opens once the sheet has gone: it would come up beneath it.
  const chosenMacId = useRef<string>(undefined);
  // The caller offers only a toggle, so a second close after the sheet is shut would open it
  // again. The check on `isVisible` prevents that.
  const close = () => isVisible && toggleModal();
  const label = labelsOver(text, "deviceList", list.modalProps);

  // Runs each time the sheet has gone, also when it was closed without a choice. The ref is
  // emptied before navigating, so a later plain close does not open the same device again.
  function openChosen() {
    const macId = chosenMacId.current;
    chosenMacId.current = undefined;
    if (macId) rootNavigation.navigate(ConnectedDevicesScreens.DEVICE_DETAILS_PAGE, { macId, ban: list.ban });
  }

  return (
    <Modal
      variation="bottomSheet"
      size="LARGE"
      disableScroll
      isVisible={isVisible}
      headerText={label("title")}
      onCloseModal={close}
      onModalHide={openChosen}
    >
      <ConnectedDevices
        {...list}
        onChoose={({ macId }) => {
          // Has to be set before closing, as `openChosen` reads it once the sheet is hidden. A ref
          // does this without another drawing.
          chosenMacId.current = macId;
          close();
        }}
      />
    </Modal>
  );
}

interface ConnectedDevicesProps extends Omit<ConnectedDevicesModalProps, "isVisible" | "toggleModal"> {
  onChoose: (device: NetworkDevice) => void;
}

/**
 * Separate from the sheet so that the chosen segment and filter live with the list's content.
 */
function ConnectedDevices({
  modalProps,
  deviceTypes,
  numberDeviceCountLabel,
  ban,
  onChoose,
}: ConnectedDevicesProps) {
  const styles = useStyles();
  // Segment and filter share one state because switching the segment must reset the filter in the
  // same step: a kind found among current devices may be absent from the previous ones. Both also
  // form the key of the `FlatList`, so a change of either starts a new list from its top.
  const [{ isCurrent, filterId }, setView] = useState({
    isCurrent: true,
    filterId: DeviceGroupTypes.ALL as string,
  });
  // The devices of the chosen segment before the pills narrow them. The pills are built from this
  // and not from `devices`, or choosing one kind would take away the others.
  const listed = devicesOfList(useAppSelector(pdNetworkDevicesByBanSelector(ban)), isCurrent);
  const devices = getDevices(listed, filterId);
  const dailyUsage = useAppSelector(pdTotalDailyUsageSelector);
  const label = labelsOver(text, "deviceList", modalProps);
  // The store's daily total belongs to the home that is loaded. For another home it is left
  // undefined rather than measuring its devices against the wrong total. A total from the caller
  // goes first, unless it is empty.
  const totalUsage = modalProps.totalUsage || (getLoadedBan() === ban ? dailyUsage : undefined);

  // Positions are reported from 1 and within the filtered list: the third card of the previous
  // devices becomes "PreviouslyConnectedDevices_3".
  function choose(device: NetworkDevice, index: number) {
    AnalyticsManager.sendRNLinkClick({
      linkName: `${isCurrent ? "ConnectedDevices_" : "PreviouslyConnectedDevices_"}${index + 1}`,
      linkDestinationUrl: "/myquarvelapp/virtual/rnsupportinternet/connecteddevicedetails",
      linkPosition: LinkPosition.BODY,
    });
    onChoose(device);
  }

  return (
    <View style={styles.body}>
      <SegmentedControl
        shouldFitContentWidth
        startSegmentById="current"
        segments={[
          { id: "current", label: label("currentLabel") },
          { id: "previous", label: label("previousLabel") },
        ]}
        onChange={({ id }) => setView({ isCurrent: id === "current", filterId: DeviceGroupTypes.ALL })}
      />
      <DeviceFilterPills
        filters={getDeviceTypeFilters(deviceTypes ?? [], listed)}
        currentId={filterId}
        setCurrentFilter={({ id }) => setView({ isCurrent, filterId: id })}
      />
      <Text
        styleName="bodyXsRegular"
        text={numberDeviceCountLabel?.replace("[[X]]", String(devices.length))}
        customStyle={styles.subtle}
      />
      <FlatList
        key={`${isCurrent} ${filterId}`}
        data={devices}
        windowSize={SCREENS_DRAWN}
        keyExtractor={({ macId }) => macId}
        ItemSeparatorComponent={LineDivider}
        ListEmptyComponent={<NoDevices ban={ban} />}
        renderItem={({ item, index }) => (
          <DeviceDetailsCard device={item} totalUsage={totalUsage} index={index} onPress={choose} />
        )}
      />
    </View>
  );
}

/** A home whose list has not come is not one without devices. */
function NoDevices({ ban }: { ban: string }) {
  const styles = useStyles();
  // Looks at the whole home, before segment and filter. A home with ten devices, none of them seen
  // earlier, therefore gets the empty text under "previous", not a loader or an error.
  const hasList = useAppSelector(pdNetworkDevicesByBanSelector(ban)).length > 0;
  const load = useAppSelector(selectConnectedDevicesServiceStatus);
  // Asks when the empty list appears, and again if the home changes or its devices vanish from the
  // store. A home that has devices is not asked for again just because a filter matches none.
  useEffect(() => {
    if (!hasList) showDevicesOf(ban);
  }, [hasList, ban]);

  // The load status is not tied to this home, so it counts only while the home has no devices in
  // the store.
  if (!hasList && load === Load.LOADING) return <LoaderSkeletonElement fixedHeight={Space._7Xl} />;
  if (!hasList && load === Load.ERROR)
    return <ErrorCard errorCode={500} handleTryAgain={() => showDevicesOf(ban)} />;
  // Reached when the home has devices but none match, or when it has none and no load is running
  // or has failed.
  return (
    <Text
      styleName="bodyBaseRegular"
      text={text("deviceList.none")}
      customStyle={[styles.subtle, styles.empty]}
    />
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  body: { flex: 1, gap: Space.sm, paddingHorizontal: Space.lg },
  subtle: { color: colors.textBodySubtle },
  empty: { textAlign: "center", marginTop: Space._3Xl },
}));
