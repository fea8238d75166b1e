export interface CaptureOptions {
  format?: "png" | "jpg";
  /** 0 to 1; for jpg. */
  quality?: number;
}
