import type { ReactElement } from "react";
import type { BlurProps } from "./types";

export declare function Blur(props: BlurProps): ReactElement;
