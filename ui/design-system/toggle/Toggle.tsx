import { ToggleBase, type ToggleBaseProps } from "./ToggleBase";
import { isOnBlue, ToggleBaseVariations } from "./toggleVariations";

export type ToggleProps = ToggleBaseProps;

export const ToggleDefault = (props: ToggleProps) => (
  <ToggleBase {...props} variation={ToggleBaseVariations.DEFAULT} />
);

/** For ribbons and other blue ground. */
export const ToggleOnBlue = (props: ToggleProps) => (
  <ToggleBase {...props} variation={ToggleBaseVariations.ON_BLUE} />
);

/** An on/off switch with what it is for. */
export function Toggle(props: ToggleProps) {
  return isOnBlue(props.variation) ? <ToggleOnBlue {...props} /> : <ToggleDefault {...props} />;
}
