export {
  SkeletonHolderWithLeftIcon,
  SkeletonHolderWithRightIcon,
  SkeletonLeftImageRowsBox,
} from "./placeholders";
