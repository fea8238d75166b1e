/** A device can be bought from its pre-launch on. */
export type DeviceLaunchStatusTypesWithItemInCartStatus =
  | "PRE_PRE_LAUNCH_NOT_IN_CART"
  | "PRE_PRE_LAUNCH_IN_CART"
  | "PRE_LAUNCH_NOT_IN_CART"
  | "PRE_LAUNCH_IN_CART"
  | "POST_LAUNCH_NOT_IN_CART"
  | "POST_LAUNCH_IN_CART";

/** Which buttons the launch card shows. */
export function getDeviceLaunchStateButtonMapping(status: DeviceLaunchStatusTypesWithItemInCartStatus) {
  // Pre-launch and post-launch share their flags, so PRE_LAUNCH_NOT_IN_CART sets
  // `postLaunchNotInCart` as well.
  const postLaunchNotInCart = status === "POST_LAUNCH_NOT_IN_CART" || status === "PRE_LAUNCH_NOT_IN_CART";
  const prePreLaunchNotInCart = status === "PRE_PRE_LAUNCH_NOT_IN_CART";
  // `default` goes with both not-in-cart flags and is never set alone. PRE_PRE_LAUNCH_IN_CART sets
  // `prePreLaunchInCart` and nothing else; a status outside the list would leave all flags false.
  return {
    postLaunchNotInCart,
    postLaunchInCart: status === "POST_LAUNCH_IN_CART" || status === "PRE_LAUNCH_IN_CART",
    prePreLaunchInCart: status === "PRE_PRE_LAUNCH_IN_CART",
    prePreLaunchNotInCart,
    default: postLaunchNotInCart || prePreLaunchNotInCart,
  };
}
