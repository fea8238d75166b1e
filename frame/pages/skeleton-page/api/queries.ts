import { skipToken } from "@reduxjs/toolkit/query";
import { useMemo } from "react";
import { type PageCardData, SkeletonPageApi } from "./skeletonPageApi";

export const { useGetSkeletonPageQuery, useLazyGetPageCardDataQuery } = SkeletonPageApi;

/** The plain hook: a group's answer comes whole. */
export const useOriginalGetPageCardDataQuery = SkeletonPageApi.useGetPageCardDataQuery;

/** Reads what is known of a request without making it. */
export const useGetCardDataQueryState = SkeletonPageApi.endpoints.getPageCardData.useQueryState;

type PlainHook = typeof useOriginalGetPageCardDataQuery;
type Arguments = Parameters<PlainHook>;

/** Card data by name, also outside of any page. Of a group's answer it gives only the cards asked for. */
export function useGetPageCardDataQuery(args: Arguments[0], options?: Arguments[1]) {
  const result = useOriginalGetPageCardDataQuery(args, options);
  const { groupName, cardNames } = args === skipToken ? {} : args;
  const wanted = groupName ? cardNames?.join(",") : undefined;
  const data = useMemo(() => withCards(result.data, wanted?.split(",")), [result.data, wanted]);
  return { ...result, data };
}

function withCards(data: PageCardData | undefined, names: string[] | undefined): PageCardData | undefined {
  if (!data?.cards || !names) return data;
  return { ...data, cards: data.cards.filter(({ name }) => names.includes(name)) };
}
