/*
 * Reads the contacts that the back end keeps for the assistant, adds to them and takes one away by
 * its id. The answer to a read passes through withConfirmed under HANDED, the same key that
 * useHandedContacts names as `reading` when it describes a change. Neither mutation reads the list
 * again, so whoever makes a change has to do that.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { baseQuery, createQueryApi, RequestMethod } from "@quarvel/core/network";
import { withConfirmed } from "@quarvel/core/sending";
import { askAnew, registerQueryService } from "@quarvel/core/store";
import type { BlockedCallers } from "./records";

const { baseUrl, getBlockedCallers, uploadContacts, deleteContacts } = QUERY_API_ROUTES.PERSONAL_ASSISTANT;

/** The answer that tells whom the assistant knows. */
export const HANDED = "call assistant's contacts";

const contactsListApi = createQueryApi({
  reducerPath: "contactsListApi",
  baseQuery: baseQuery({ baseUrl }),
  refetchOnMountOrArgChange: true,
  endpoints: (build) => ({
    getBlockedCallers: build.query<BlockedCallers, void>({
      query: () => ({ url: getBlockedCallers }),
      extraOptions: { list: "contacts" },
      transformResponse: (answer: BlockedCallers) => withConfirmed(HANDED, answer),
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

/**
 * Passes undefined because the query takes no argument. useHandedContacts hands this over as
 * `askAgain` with its changes.
 */
export const readHanded = () => askAnew(contactsListApi.endpoints.getBlockedCallers, undefined);
