import {
  type CallCareActionData,
  type RedirectActionData,
  selectDravielUnsupportedFlowErrorActionData,
  selectLoginRedirect,
  selectNativeRedirectErrorActionData,
  selectShowToastErrorActionData,
  selectWebRedirectErrorActionData,
  setDravielUnsupportedFlowErrorActionData,
  setLoginRedirect,
  setNativeRedirectErrorActionData,
  setShowToastErrorActionData,
  setSignInCheck,
  setWebRedirectErrorActionData,
  type ToastActionData,
} from "@quarvel/core/errors";
import { type RootState, useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { isSitePageInFront, loginModule } from "@quarvel/frame/login/module";
import { LinkType } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { askToCall } from "@quarvel/frame/prompts/call-care";
import { redirectionTypeNamed } from "@quarvel/frame/web/types";
import { showErrorToast } from "@quarvel/ui/library/error-toast";
import type { UnknownAction } from "@reduxjs/toolkit";
import { useEffect, useRef } from "react";

/** Whoever refuses a session as young as this would refuse the next one too: the customer would sign in for ever. */
const FRESH_SESSION_MS = 5 * TimeInMs.MINUTE;

/** Does what the back end's errors ask of the whole app. */
export function ApplicationErrorHandler() {
  const dispatch = useAppDispatch();
  const isLoginDue = useAppSelector(selectLoginRedirect);
  useWish(selectWebRedirectErrorActionData, setWebRedirectErrorActionData, openPage);
  useWish(selectNativeRedirectErrorActionData, setNativeRedirectErrorActionData, openScreen);
  useWish(selectShowToastErrorActionData, setShowToastErrorActionData, showToast);
  useWish(
    selectDravielUnsupportedFlowErrorActionData,
    setDravielUnsupportedFlowErrorActionData,
    leaveUnsupportedFlow,
  );

  const renewedAt = useRef(Number.NEGATIVE_INFINITY);
  useEffect(() => {
    const isFresh = () => Date.now() - renewedAt.current < FRESH_SESSION_MS;
    // A renewal would close the site's page, with the card that is typed there: the next refused request says it again.
    setSignInCheck(() => !loginModule.isLoggedIn() || !(isFresh() || isSitePageInFront()));
  }, []);

  useEffect(() => {
    if (!isLoginDue) return;
    dispatch(setLoginRedirect(false));
    const signIn = loginModule.isLoggedIn() ? loginModule.renewSession : loginModule.startLoginSequence;
    signIn().finally(() => {
      renewedAt.current = Date.now();
    });
  }, [dispatch, isLoginDue]);

  return null;
}

/** A wish is taken back before it is followed, so that the same one can come again. */
function useWish<Data>(
  select: (state: RootState) => Data | undefined,
  set: (none: undefined) => UnknownAction,
  follow: (data: Data) => void,
) {
  const dispatch = useAppDispatch();
  const wish = useAppSelector(select);
  useEffect(() => {
    if (!wish) return;
    dispatch(set(undefined));
    follow(wish);
  }, [dispatch, wish, set, follow]);
}

const showToast = ({ title, message }: ToastActionData) => showErrorToast(title, message);
const openPage = (page: RedirectActionData) => open(LinkType.URL, page);
const openScreen = (screen: RedirectActionData) => open(LinkType.NATIVE, screen);

const leaveUnsupportedFlow = (way: RedirectActionData | CallCareActionData) =>
  "url" in way ? openPage(way) : askToCall(way);

function open(type: LinkType, { url, redirectionType, pageParams }: RedirectActionData) {
  urlNavigationHandler.handleNavigate({
    type,
    url,
    pageParams,
    redirectionType: redirectionTypeNamed(redirectionType),
  });
}
