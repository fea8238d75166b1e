import {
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
} from "@quarvel/core/errors";
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { loginModule } from "@quarvel/frame/login/module";
import { LinkType } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { redirectionTypeNamed } from "@quarvel/frame/web/types";
import { showErrorToast } from "@quarvel/ui/library/error-toast";
import { useEffect, useRef } from "react";

/** Who refuses a session as young as this would refuse the next one too: the customer would sign in for ever. */
const FRESH_SESSION_MS = 5 * TimeInMs.MINUTE;

/** Does what the back end's errors ask of the whole app. Each wish is taken back before it is followed. */
export function ApplicationErrorHandler() {
  const dispatch = useAppDispatch();
  const isLoginDue = useAppSelector(selectLoginRedirect);
  const webRedirect = useAppSelector(selectWebRedirectErrorActionData);
  const nativeRedirect = useAppSelector(selectNativeRedirectErrorActionData);
  const toast = useAppSelector(selectShowToastErrorActionData);
  const unsupportedFlow = useAppSelector(selectDravielUnsupportedFlowErrorActionData);

  const renewedAt = useRef(Number.NEGATIVE_INFINITY);
  useEffect(() => {
    const isFresh = () => loginModule.isLoggedIn() && Date.now() - renewedAt.current < FRESH_SESSION_MS;
    setSignInCheck(() => !isFresh());
  }, []);

  useEffect(() => {
    if (!isLoginDue) return;
    dispatch(setLoginRedirect(false));
    loginModule.startLoginSequence().finally(() => {
      renewedAt.current = Date.now();
    });
  }, [dispatch, isLoginDue]);

  useEffect(() => {
    if (!webRedirect) return;
    dispatch(setWebRedirectErrorActionData(undefined));
    open(LinkType.URL, webRedirect);
  }, [dispatch, webRedirect]);

  useEffect(() => {
    if (!nativeRedirect) return;
    dispatch(setNativeRedirectErrorActionData(undefined));
    open(LinkType.NATIVE, nativeRedirect);
  }, [dispatch, nativeRedirect]);

  useEffect(() => {
    if (!toast) return;
    dispatch(setShowToastErrorActionData(undefined));
    showErrorToast(toast.title, toast.message);
  }, [dispatch, toast]);

  useEffect(() => {
    if (!unsupportedFlow) return;
    dispatch(setDravielUnsupportedFlowErrorActionData(undefined));
    open(LinkType.URL, unsupportedFlow);
  }, [dispatch, unsupportedFlow]);

  return null;
}

function open(type: LinkType, { url, redirectionType, pageParams }: RedirectActionData) {
  urlNavigationHandler.handleNavigate({
    type,
    url,
    pageParams,
    redirectionType: redirectionTypeNamed(redirectionType),
  });
}
