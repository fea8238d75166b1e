import { type SkipToken, type SubscriptionOptions, skipToken } from "@reduxjs/toolkit/query";
import { useMemo } from "react";
import { type PageCardData, type PageCardDataArgs, SkeletonPageApi } from "./skeletonPageApi";

export const { useGetSkeletonPageQuery, useLazyGetPageCardDataQuery } = SkeletonPageApi;

/** The plain hook: a group's answer comes whole. */
export const useOriginalGetPageCardDataQuery = SkeletonPageApi.useGetPageCardDataQuery;

/** Reads what is known of a request without making it. */
export const useGetCardDataQueryState = SkeletonPageApi.endpoints.getPageCardData.useQueryState;

type QueryOptions = SubscriptionOptions & {
  skip?: boolean;
  /** A number lets an answer grow so old, in seconds. */
  refetchOnMountOrArgChange?: boolean | number;
};

/** Card data by name, also outside of any page. Of a group's answer it gives only the cards asked for. */
export function useGetPageCardDataQuery(args: PageCardDataArgs | SkipToken, options?: QueryOptions) {
  const result = useOriginalGetPageCardDataQuery(args, options);
  const { groupName, cardNames } = args === skipToken ? {} : args;
  const wanted = groupName ? cardNames?.join(",") : undefined;
  const data = useMemo(() => withCards(result.data, wanted?.split(",")), [result.data, wanted]);
  return { ...result, data, currentData: result.currentData && data };
}

function withCards(data: PageCardData | undefined, names: string[] | undefined): PageCardData | undefined {
  if (!data?.cards || !names) return data;
  return { ...data, cards: data.cards.filter(({ name }) => names.includes(name)) };
}
