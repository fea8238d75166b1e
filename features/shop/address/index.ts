export { AddressBar, type AddressBarData, addressBarTestId } from "./AddressBar";
export { AddressForm } from "./AddressForm";
export { AddressSearchNote } from "./AddressSearchNote";
export {
  type AddressHit,
  AddressType,
  addressOfHit,
  buildAddressToBE,
  type ServiceAddress,
} from "./address";
export {
  type AutoCompleteAnswer,
  DELAY_BEFORE_FETCHING_SUGGESTED_ADDRESSES,
  fetchAddressSuggestions,
  MIN_ADDRESS_LINE1_CHARS_BEFORE_FETCHING_ADDRESSES,
  MIN_ADDRESS_LINE2_CHARS_BEFORE_FETCHING_ADDRESSES,
} from "./addressService";
export {
  ADDRESS_EDIT_SECTION_ACTION_SHEET,
  ChangeShippingAddressSheet,
  changeShippingAddressSheetTestId,
} from "./ChangeShippingAddressSheet";
export { tellSearchFailure } from "./tellSearchFailure";
export { searchTextOf } from "./useAddressForm";
export { useAddressSuggestions } from "./useAddressSuggestions";
