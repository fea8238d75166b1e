import type { RefObject } from "react";
import type { CaptureOptions } from "./types";

/** A picture of what the view shows, as base64. */
export declare function captureView(ref: RefObject<unknown>, options?: CaptureOptions): Promise<string>;
