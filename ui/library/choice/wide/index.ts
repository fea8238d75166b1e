export { AllowedChildrenType } from "./allowedChildrenType";
export { ChildrenCardsListCreator, type ChildrenCardsListCreatorProps } from "./ChildrenCardsListCreator";
export { SelectionTitle, type SelectionTitleProps } from "./SelectionTitle";
export { TextWideCard, type TextWideCardProps } from "./TextWideCard";
export { WideCardListPicker, type WideCardListPickerProps } from "./WideCardListPicker";
export {
  WideCardListSubmittablePicker,
  type WideCardListSubmittablePickerProps,
} from "./WideCardListSubmittablePicker";
export { WideCardWrapper, type WideCardWrapperProps } from "./WideCardWrapper";
