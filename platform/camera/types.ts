import type { StyleProp, ViewStyle } from "react-native";

export interface CameraViewProps {
  mode?: "picture" | "video";
  /** A wish: the camera takes the nearest that it has. Phones heed it for videos alone. */
  format?: { width: number; height: number; fps: number };
  /** Records without sound. With sound no device records that has refused the microphone. */
  isMuted?: boolean;
  /** Without it the camera looks for no codes. */
  onCode?(code: ReadCode): void;
  codeTypes?: CodeType[];
  onReady?(): void;
  onError?(message: string): void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

export interface ReadCode {
  text: string;
  type: string;
  /** The code's middle in the view, in points; some phones don't tell it. */
  position?: { x: number; y: number };
}

export type CodeType = "qr" | "code128" | "code39" | "ean13" | "pdf417" | "datamatrix";

export interface CapturedMedia {
  uri: string;
  width?: number;
  height?: number;
}

export interface CameraHandle {
  takePicture(options?: { quality?: number }): Promise<CapturedMedia>;
  /** Ends with `stopRecording` or after the given time. */
  record(options?: { maxSeconds?: number }): Promise<CapturedMedia>;
  stopRecording(): void;
}
