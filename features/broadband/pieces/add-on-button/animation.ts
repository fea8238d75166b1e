/** The two containers of an add-on button, which lie in one place. */
export const ContainerType = { SELECTABLE: 0, NON_SELECTABLE: 1 } as const;
/**
 * The union 0 | 1, which also serves as the key under which the button keeps its heights.
 */
export type ContainerType = (typeof ContainerType)[keyof typeof ContainerType];

export const BroadbandAddonButtonAnimationConsts = {
  VISIBLE_OPACITY: 1,
  INVISIBLE_OPACITY: 0,
  VISIBLE_SCALE: 1,
  INVISIBLE_SCALE: 0.9,
  DURATION_MS: 200,
} as const;

const consts = BroadbandAddonButtonAnimationConsts;

/**
 * The container that equals the target is the visible one: with target 1, container 1 gets opacity
 * 1 and container 0 gets 0.
 */
export const getOpacityForContainerWhenTargetVisibleIs = (container: ContainerType, target: ContainerType) =>
  container === target ? consts.VISIBLE_OPACITY : consts.INVISIBLE_OPACITY;

/**
 * The hidden container shrinks to 0.9, so it grows slightly as it fades in.
 */
export const getScaleForContainerWhenTargetVisibleIs = (container: ContainerType, target: ContainerType) =>
  container === target ? consts.VISIBLE_SCALE : consts.INVISIBLE_SCALE;
