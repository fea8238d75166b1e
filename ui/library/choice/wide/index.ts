export { AllowedChildrenType } from "./allowedChildrenType";
export { ChildrenCardsListCreator } from "./ChildrenCardsListCreator";
export { SelectionTitle } from "./SelectionTitle";
export { TextWideCard } from "./TextWideCard";
export { WideCardListPicker } from "./WideCardListPicker";
export { WideCardListSubmittablePicker } from "./WideCardListSubmittablePicker";
export { WideCardWrapper, type WideCardWrapperProps } from "./WideCardWrapper";
