/*
 * Turns a router's request into a question to the back end, and the answer into a place to go.
 * `handleAction` picks a handler by the action's name; the handler asks by parameters or by web
 * address, and `resultOf` translates what comes back. `askEligibility` is exported for the deep
 * links, which read the plain answer themselves.
 */
import { getAppDispatch } from "@quarvel/core/store";
import { NativeRouterActionName } from "@quarvel/frame/navigation/links";
import type { RouterActionRequest, RouterActionResult } from "@quarvel/frame/navigation/native-router";
import { agnosticApiService, type EligibilityAnswer } from "./agnosticApi";

const { getAgnosticEligibility, getSpoEnhancedAgnosticEligibility } = agnosticApiService.endpoints;

type Params = Record<string, unknown>;

/**
 * `unwrap` gives the bare answer and rejects when the request fails; without it the promise would
 * resolve to an object holding `error`.
 */
export const askEligibility = (body: Params): Promise<EligibilityAnswer> =>
  getAppDispatch()(getAgnosticEligibility.initiate({ ...body })).unwrap();

const askByAddress = (pdpWebUrl: string): Promise<EligibilityAnswer> =>
  getAppDispatch()(getSpoEnhancedAgnosticEligibility.initiate({ pdpWebUrl })).unwrap();

/** What the route says of itself counts more than the answer. */
function resultOf(
  { isHandled, contextParams, ...answer }: EligibilityAnswer,
  params: Params,
): RouterActionResult {
  // A missing `isHandled` goes on to the app's own result.
  if (isHandled === false) return { navigateToOriginalWebUrl: true };
  // With `contextParams` { a: 1, b: 2 } and `params` { a: 3 }, the page gets { a: 3, b: 2 }.
  return {
    overrideDestRouteUri: answer.url,
    isNativeDest: answer.isEligibleForAgnosticNativeFlow,
    destRouteParams: { ...contextParams, ...params },
  };
}

/**
 * An action without an entry here makes `handleAction` resolve to undefined instead of failing.
 */
const handlers: Record<string, (request: RouterActionRequest) => Promise<RouterActionResult>> = {
  [NativeRouterActionName.AGNOSTIC_BL]: async ({ params }) => resultOf(await askEligibility(params), params),
  // Passes on the parameters but leaves out the answer's address and `isNativeDest`.
  [NativeRouterActionName.AGNOSTIC_BL_NO_URL_OVERWRITE]: async ({ params }) => {
    const { navigateToOriginalWebUrl, destRouteParams } = resultOf(await askEligibility(params), params);
    return navigateToOriginalWebUrl ? { navigateToOriginalWebUrl } : { destRouteParams };
  },
  [NativeRouterActionName.AGNOSTIC_SPO_ENHANCED]: async ({ webUrl, params }) =>
    resultOf(await askByAddress(webUrl), params),
};

/** Asks the back end whether a page of the site's phone shop can be the app's own. Fails as the request does. */
export const handleAction = async (request: RouterActionRequest): Promise<RouterActionResult | undefined> =>
  handlers[request.actionName]?.(request);
