/*
 * Shows the tray for whatever was chosen on the map: a Wi-Fi spot, a cell tower or a searched
 * address. The kind of content decides the title, the reports and the card, which are then spread
 * into the shared tray frame. Visibility is not a flag but a comparison of the current content
 * with the one closed last.
 */
import { labelsOver } from "@quarvel/core/i18n";
import { useState } from "react";
import { CELL_TOWER, type MapExtendedData, type ModalContent, WIFI } from "../records";
import { useMapExtendedData } from "../state";
import { text } from "../texts";
import { NetworkStatusModal } from "./NetworkStatusModal";
import { LocationCard, NetworkMapCellTowerCard, NetworkMapWifiCard } from "./trayCards";

function trayOf(content: ModalContent, { texts, analytics }: Required<MapExtendedData>) {
  if (content.type === WIFI) {
    return {
      title: labelsOver(text, "networkMap.wifi", texts.wifiModal)("title"),
      analytics: analytics.publicWifiModal,
      children: (
        <NetworkMapWifiCard
          markerDetails={content}
          texts={texts.wifiModal}
          directionsClick={analytics.publicWifiModal?.getDirectionsClick}
        />
      ),
    };
  }
  if (content.type === CELL_TOWER) {
    const reports = analytics.availableCellTowerModal;
    // An active tower differs only in its page load report and shares the others. Without reports
    // the spread is harmless and pageLoad is just undefined.
    return {
      title: labelsOver(text, "networkMap.tower", texts.cellTowerCard)("title"),
      analytics: content.isActive ? { ...reports, pageLoad: reports?.activePageLoad } : reports,
      children: (
        <NetworkMapCellTowerCard markerDetails={content} disclaimer={texts.cellTowerCard?.disclaimer} />
      ),
    };
  }
  // Content that is neither Wi-Fi nor a tower is a searched address. An empty title from the texts
  // also falls back to the app's own, because of the || operator.
  return {
    title: texts.searchResultAddressCard?.addressTitle || text("networkMap.yourSearch"),
    analytics: analytics.yourSearchModalPage,
    children: <LocationCard addressLocation={content.address} {...texts.searchResultAddressCard} />,
  };
}

/** Every press makes a new content, and so opens it again. The content stays while the tray sinks. */
export function NetworkMapModal({
  modalContent,
  onClosed,
}: {
  modalContent?: ModalContent;
  onClosed(): void;
}) {
  const extendedData = useMapExtendedData();
  const [closedContent, setClosedContent] = useState<ModalContent>();
  if (!modalContent) return null;
  return (
    <NetworkStatusModal
      {...trayOf(modalContent, extendedData)}
      isVisible={modalContent !== closedContent}
      closeModal={() => {
        // Remembered by reference, so a new object for the same place counts as not yet closed. A
        // caller that reuses the old object would get no tray.
        setClosedContent(modalContent);
        onClosed();
      }}
    />
  );
}
