export { Chip, type ChipProps, ChoiceChip, type ChoiceChipProps } from "./Chip";
export { chipDismissButtonTestId, chipImageTestId, chipLabelTestId } from "./chipTestIds";
export {
  ItemPickerBottomSheet,
  type ItemPickerBottomSheetProps,
  type ItemPickerData,
} from "./ItemPickerBottomSheet";
export { ItemPickerCard, type ItemPickerCardProps, type ItemPickerEntry } from "./ItemPickerCard";
export { truncateWithEllipsis } from "./truncateWithEllipsis";
export { ChipSelectedState, type ChipState, useChipLogic } from "./useChipLogic";
