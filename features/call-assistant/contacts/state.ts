import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { baseQuery, createQueryApi, RequestMethod } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";
import type { BlockedCallers } from "./records";

const { baseUrl, getBlockedCallers, uploadContacts, deleteContacts } = QUERY_API_ROUTES.PERSONAL_ASSISTANT;

const contactsListApi = createQueryApi({
  reducerPath: "contactsListApi",
  baseQuery: baseQuery({ baseUrl }),
  refetchOnMountOrArgChange: true,
  endpoints: (build) => ({
    getBlockedCallers: build.query<BlockedCallers, void>({
      query: () => ({ url: getBlockedCallers }),
      extraOptions: { list: "contacts" },
      keepUnusedDataFor: 0,
    }),
    uploadContacts: build.mutation<unknown, { contacts: string }>({
      query: (params) => ({ url: uploadContacts, method: RequestMethod.POST, params }),
    }),
    deleteContacts: build.mutation<unknown, { id: string }>({
      query: (params) => ({ url: deleteContacts, params, isChange: true }),
    }),
  }),
});

registerQueryService(contactsListApi);

export const { useLazyGetBlockedCallersQuery, useUploadContactsMutation, useDeleteContactsMutation } =
  contactsListApi;
