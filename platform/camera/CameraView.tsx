import type { ForwardRefExoticComponent, RefAttributes } from "react";
import type { CameraHandle, CameraViewProps } from "./types";

export declare const CameraView: ForwardRefExoticComponent<CameraViewProps & RefAttributes<CameraHandle>>;
