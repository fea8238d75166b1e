import type { ForwardRefExoticComponent, RefAttributes } from "react";
import type { LottieHandle, LottieViewProps } from "./types";

export declare const LottieView: ForwardRefExoticComponent<LottieViewProps & RefAttributes<LottieHandle>>;
