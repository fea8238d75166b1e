/*
 * Shows an "add a line" shortcut that opens a bottom sheet with two choices. A choice is
 * remembered in a ref, the sheet is closed, and the navigation follows from the sheet's hide
 * callback. Each press is handed to reportClick with the analytics of the label it belongs to.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import { text } from "@quarvel/features/services/texts";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Modal } from "@quarvel/ui/design-system/modal";
import { useRef, useState } from "react";
import { ShortcutCard } from "./ShortcutCard";
import { wirelessAddALineCardTestIds as ids } from "./testIds";
import { WirelessLineOptionItem } from "./WirelessLineOptionItem";
import { ServiceLanderIconType } from "./wirelessDevice";

/**
 * The values are route names passed straight to the navigator, so they must match its registered
 * screens.
 */
const WirelessAddALineScreen = {
  BUY_A_NEW_DEVICE: "BuyANewDevice",
  BRING_YOUR_OWN_DEVICE: "ByodStackNavigator",
} as const;
type WirelessAddALineScreen = (typeof WirelessAddALineScreen)[keyof typeof WirelessAddALineScreen];

interface Labelled {
  label?: string;
  analytics?: { linkClick?: LinkClick };
}

export interface AddALineData extends Labelled {
  modalTitle?: string;
  buyNewDevice?: Labelled;
  bringOwnDevice?: Labelled;
}

/** Asks whether the new line comes with a new device, and opens the flow for that. */
export function WirelessAddALineCard({
  label,
  analytics,
  modalTitle,
  buyNewDevice,
  bringOwnDevice,
}: AddALineData) {
  const [isOpen, setIsOpen] = useState(false);
  // The flow opens once the sheet has gone: it would come up beneath it.
  const chosen = useRef<WirelessAddALineScreen>(undefined);
  // Stands after the hooks, because React needs them to run in the same order on each render, even
  // if the label arrives later.
  if (!label) return null;

  function open() {
    reportClick(analytics?.linkClick);
    // Forgets an earlier choice. Otherwise someone who once chose a flow, came back and dismissed
    // the sheet would be sent to that flow again.
    chosen.current = undefined;
    setIsOpen(true);
  }

  const row = (label: string, option: Labelled | undefined, icon: string, screen: WirelessAddALineScreen) => (
    <WirelessLineOptionItem
      label={label}
      icon={icon}
      onPress={() => {
        reportClick(option?.analytics?.linkClick);
        // For "bring your own device" this becomes "ByodStackNavigator". Closing then triggers
        // onModalHide, which navigates there; a sheet dismissed without a choice leaves it
        // undefined, and nothing opens. A ref serves here since the value isn't rendered.
        chosen.current = screen;
        setIsOpen(false);
      }}
    />
  );

  return (
    <>
      <ShortcutCard
        title={label}
        icon="Plus"
        onPress={open}
        testIds={{ card: ids.button, title: ids.label }}
      />
      <Modal
        variation="bottomSheet"
        isVisible={isOpen}
        headerText={modalTitle ?? label}
        testID={ids.modalContainer}
        onCloseModal={() => setIsOpen(false)}
        onModalHide={() => chosen.current && rootNavigation.navigate(chosen.current)}
      >
        {row(
          buyNewDevice?.label || text("addALine.buyNewDevice"),
          buyNewDevice,
          ServiceLanderIconType.CART,
          WirelessAddALineScreen.BUY_A_NEW_DEVICE,
        )}
        {row(
          bringOwnDevice?.label || text("addALine.bringOwnDevice"),
          bringOwnDevice,
          ServiceLanderIconType.PHONE,
          WirelessAddALineScreen.BRING_YOUR_OWN_DEVICE,
        )}
      </Modal>
    </>
  );
}
