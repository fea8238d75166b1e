export { Chip, ChoiceChip } from "./Chip";
export { chipDismissButtonTestId, chipImageTestId, chipLabelTestId } from "./chipTestIds";
export { ItemPickerBottomSheet } from "./ItemPickerBottomSheet";
export { ItemPickerCard, type ItemPickerEntry } from "./ItemPickerCard";
export { truncateWithEllipsis } from "./truncateWithEllipsis";
export { ChipSelectedState, type ChipState, useChipLogic } from "./useChipLogic";
