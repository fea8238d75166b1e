export { lazyComponent } from "@quarvel/frame/navigation/screen-registry";
export { FeatureOverlays } from "./overlays";
export { register } from "./register";
