import { lotties } from "@quarvel/ui/design-system/animation";
import { Loader, type LoaderProps } from "./Loader";

/** A small spinner over the darkened screen; its ground is dark in both schemes. */
export const SpinnerLoader = ({ size = 50, ...rest }: Omit<LoaderProps, "lottieSource">) => (
  <Loader {...rest} size={size} lottieSource={lotties.spinfinityWhite} />
);
