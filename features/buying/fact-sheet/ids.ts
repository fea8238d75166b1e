import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { useServiceFactSheet } from "./ServiceFactSheetContext";

export const SERVICE_FACT_SHEET_CARD_CONTENT_CONTAINER_TEST_ID = "service-fact-sheet-card-content-container";

const idOf = (name: string, baseId: string) => getGeneratedTestID(name, "ServiceFactSheet", baseId);

/** For what lies outside of the card's provider. */
export const getSfsCardContentViewWrapperTestId = (baseId: string) => idOf("contentViewWrapper", baseId);

/** The ids of one card; its button and its sheet share `actionSheet`. */
export function useSfsIds() {
  const { sfsBaseId } = useServiceFactSheet();
  return {
    actionSheet: idOf("actionSheet", sfsBaseId),
    header: idOf("header", sfsBaseId),
    headerIcon: idOf("headerIcon", sfsBaseId),
    callButton: idOf("callButton", sfsBaseId),
    closeButton: idOf("closeButton", sfsBaseId),
    fullScreenButton: idOf("fullScreenButton", sfsBaseId),
  };
}
