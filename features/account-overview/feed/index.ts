export { handleFeedError } from "./handleFeedError";
export {
  AccountFeedTagType,
  AO_SKELETON_ID,
  accountFeedApi,
  initiateGetAccountSkeletonQuery,
  initiateGetCardDataQuery,
  useGetAccountSkeletonQuery,
  useGetAccountSkeletonQueryStateResult,
  useGetCardDataQuery,
  useGetCardDataQueryStateResult,
  useLazyGetCardDataQuery,
} from "./state";
