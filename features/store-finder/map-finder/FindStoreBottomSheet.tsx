/*
 * Holds the pages of the finder in a bottom sheet that can be dragged between two heights. The ref
 * comes from the finder's context, which lets a search collapse the sheet from outside. Reaching
 * the lowest stop puts the keyboard away.
 */
import type { StoreFinderData } from "@quarvel/features/store-finder/names";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Keyboard } from "react-native";
import { FindStoreBottomSheetNavigation } from "./FindStoreBottomSheetNavigation";
import { useFinder } from "./finder";

const MODAL_INITIAL_SNAP_INDEX = 0;

export function FindStoreBottomSheet({ data }: { data: StoreFinderData }) {
  const { bottomSheetRef, heights } = useFinder();
  return (
    <Modal
      variation="bottomSheetInteractive"
      ref={bottomSheetRef}
      index={MODAL_INITIAL_SNAP_INDEX}
      snapPoints={heights.modalSnapPoints}
      onChange={(index) => index === 0 && Keyboard.dismiss()}
    >
      <FindStoreBottomSheetNavigation data={data} />
    </Modal>
  );
}
