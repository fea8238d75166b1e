import type { ForwardRefExoticComponent, RefAttributes } from "react";
import type { MapHandle, MapViewProps } from "./types";

export declare const MapView: ForwardRefExoticComponent<MapViewProps & RefAttributes<MapHandle>>;
