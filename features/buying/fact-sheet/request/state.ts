import { QUERY_API_ROUTES } from "@quarvel/core/config";
import { baseQuery, createQueryApi, RequestMethod } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";

/** Where a service is bought for, and the plans whose sheets are wanted by their bill codes. */
export interface SfsUrlsRequest {
  billCodes: Record<string, string>;
  ban?: string;
  ctn?: string;
}

export interface SfsUrlsAnswer {
  /** By plan offer id. */
  sfsUrls?: Record<string, string>;
  sfsAddress?: string;
}

export const ppuModalApiService = createQueryApi({
  reducerPath: "ppuModalApiService",
  baseQuery: baseQuery({ baseUrl: QUERY_API_ROUTES.PPU_MODAL.baseUrl }),
  endpoints: (build) => ({
    getSfsUrls: build.mutation<SfsUrlsAnswer, SfsUrlsRequest>({
      query: (body) => ({
        url: QUERY_API_ROUTES.PPU_MODAL.getNutritionLabel,
        method: RequestMethod.POST,
        body,
        retryCount: 1,
      }),
    }),
  }),
});

registerQueryService(ppuModalApiService);

export const { useGetSfsUrlsMutation } = ppuModalApiService;
