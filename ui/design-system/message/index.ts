export { CustomClose } from "./CustomClose";
export { InlineMessage, type InlineMessageProps, inlineMessageTestIds } from "./InlineMessage";
export {
  type InlineMessagePreset,
  InlineMessagePresets,
  useInlineMessagePresets,
} from "./inlineMessagePresets";
export { LineDivider } from "./LineDivider";
export { MultiSelect, type MultiSelectProps } from "./MultiSelect";
export { Promo, PromoIconTestId, type PromoProps, PromoTitleTestId } from "./Promo";
export { Segmented, type SegmentedProps } from "./Segmented";
