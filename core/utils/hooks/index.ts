export { useHandleRefreshClicked, useHtmlWrapper, useImageUrl } from "./content";
export {
  getIconTopPadding,
  setAccessibilityFocus,
  useAccessibilityFocus,
  useAppStateListener,
  useBackHandler,
  useIconPaddingTop,
  useIsFontFactorOverThreshold,
  useNewest,
  usePlatform,
  useReadAloud,
} from "./device";
export { HomeAnimationState, setHomeAnimationState, useHomeAnimationState } from "./homeAnimation";
export {
  useIsFirstRender,
  useIsMounted,
  useMinimumLoadingTime,
  usePrevious,
  useSafeTimeout,
  useUpdateEffect,
} from "./lifecycle";
export { useOwnWidth } from "./ownWidth";
export { type Navigation, useReadAtFocus } from "./readAtFocus";
export { useReadNews } from "./readNews";
export {
  ScrollDirection,
  ScrollPosition,
  setScrollDirection,
  setScrollOffset,
  useIsPageScrolled,
  useOnScrollHandler,
  useScrollDirection,
  useScrollOffsetState,
  useScrollPosition,
} from "./scroll";
export { useConst, useLazyRef, useToggle, useUpdater } from "./values";
