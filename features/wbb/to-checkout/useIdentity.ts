import { getAppDispatch } from "@quarvel/core/store";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { missingIn } from "@quarvel/features/wbb/contact";
import {
  type SearchIdentityAnswer,
  setCustomerId,
  setIndividualId,
  setWbbEmail,
  useSearchIdentityMutation,
} from "@quarvel/features/wbb/feed";
import { IDM_SEARCH_IDENTITY_KEY, type MissingInfoSuccessToastMsgs } from "@quarvel/features/wbb/names";

const NOBODY: SearchIdentityAnswer = {};

/** Who buys, as the service knows them that sells Velora. The checkout needs it wherever it was opened from. */
export function useIdentity() {
  const [searchIdentity, { data: identity = NOBODY }] = useSearchIdentityMutation({
    fixedCacheKey: IDM_SEARCH_IDENTITY_KEY,
  });

  /** Answers with what is missing to reach them. */
  async function lookUp(): Promise<ServiceResult<MissingInfoSuccessToastMsgs>> {
    const [error, data] = await until(searchIdentity({}).unwrap());
    if (error) return [error, undefined];
    const dispatch = getAppDispatch();
    if (data.individualId) dispatch(setIndividualId(data.individualId));
    if (data.customerId) dispatch(setCustomerId(data.customerId));
    dispatch(setWbbEmail(data.emailAddress));
    return [undefined, missingIn(data)];
  }

  return { identity, lookUp };
}
