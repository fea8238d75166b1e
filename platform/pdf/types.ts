import type { StyleProp, ViewStyle } from "react-native";

export interface PdfViewProps {
  /** A file's address, a web address or a data address. */
  uri: string;
  onError?(message: string): void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}
