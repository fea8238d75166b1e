import type { ReactElement } from "react";
import type { GradientProps } from "./types";

export declare function Gradient(props: GradientProps): ReactElement;
