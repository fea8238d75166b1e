import { logger } from "@quarvel/core/logger";
import { getErrorCode, getStatusCode, isClientErrorStatusCode } from "@quarvel/core/network";
import { updatePortInNewNumberSelection } from "@quarvel/features/buying/choice";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useToastMessage } from "@quarvel/ui/library/toast";
import { useEffect, useRef, useState } from "react";
import { ErrorProps, noAreaCodesMessage, tryAgainErrorProps } from "../modalLabels";
import type { NumberModalProps } from "../numberCard";
import { NO_DISCOUNT } from "../numberOptions";
import { getMarketAreaCodes, type MarketAreaCodes } from "../numberService";
import { sendSubmitEvent } from "../reports";
import { text } from "../texts";
import { useNewestAnswer } from "../useNewestAnswer";
import { getNewNumberPortInModalStoreData, isWholeZip, type Place, placeOf, SearchMethod } from "./places";
import { usePlaceSuggestions } from "./usePlaceSuggestions";

const MOST_RETRIES = 2;
/** The field says it at once; who types on meanwhile is not disturbed. */
const TOAST_AFTER_MS = 1000;

type Lookup =
  | { state: "none" | "searching" | "failed" }
  | { state: "found"; place: Place; areaCodes: NonNullable<MarketAreaCodes["areaCodes"]> };

/** From a place to its area codes, and to the one that the new number begins with. */
export function useNewNumber(
  { screenName, labels, analytics, updatePriceContext }: NumberModalProps,
  onSaved: () => void,
) {
  const [search, setSearch] = useState("");
  const [lookup, setLookup] = useState<Lookup>({ state: "none" });
  const [areaCode, setAreaCode] = useState<string>();
  const [failed, setFailed] = useState<{ tryAgain: () => void }>();
  const retries = useRef(0);
  const market = useNewestAnswer(getMarketAreaCodes);
  const suggestions = usePlaceSuggestions(search, tellFailure);
  const { genericShowToast } = useToastMessage();
  const toastTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(toastTimer.current), []);

  /** Only a refusal would be the same again. */
  function tellFailure(error: Error, retry: () => void) {
    logger.error("A place for a new number was not found", getErrorCode(error, "AREA_CODES"));
    const mayPass = !isClientErrorStatusCode(getStatusCode(error)) && retries.current < MOST_RETRIES;
    const tryAgain = () => {
      retries.current++;
      forgetFailure();
      retry();
    };
    setFailed({ tryAgain });
    const toast = mayPass ? tryAgainErrorProps(labels, tryAgain) : ErrorProps(labels);
    toastTimer.current = setTimeout(() => genericShowToast(toast), TOAST_AFTER_MS);
  }

  function forgetFailure() {
    clearTimeout(toastTimer.current);
    genericShowToast({ show: false });
    setFailed(undefined);
  }

  async function lookUp(place: Place, searchMethod: SearchMethod) {
    setAreaCode(undefined);
    setLookup({ state: "searching" });
    const result = await market.ask(place.zipCode);
    if (!result) return;
    const [error, answer] = result;
    const event = analytics?.addNewNumberFormResponse;
    if (error) {
      setLookup({ state: "failed" });
      sendSubmitEvent(event, getStatusCode(error) || -1, noAreaCodesMessage(labels), searchMethod);
      return tellFailure(error, () => void lookUp(place, searchMethod));
    }
    const areaCodes = answer?.areaCodes ?? {};
    const [first, ...others] = Object.keys(areaCodes);
    setLookup({ state: "found", place, areaCodes });
    if (others.length === 0) setAreaCode(first);
    sendSubmitEvent(event, 0, "SUCCESS", searchMethod);
  }

  function change(typed: string) {
    if (typed === search) return;
    market.forget();
    forgetFailure();
    retries.current = 0;
    setSearch(typed);
    setAreaCode(undefined);
    setLookup({ state: "none" });
    const place = isWholeZip(typed) && placeOf(typed);
    if (place) void lookUp(place, SearchMethod.ZIPCODE);
  }

  function onAddressSelected(entry: string) {
    const place = placeOf(entry);
    if (!place) return;
    forgetFailure();
    const searchMethod = /^\d/.test(search) ? SearchMethod.ZIPCODE : SearchMethod.CITY;
    retries.current = 0;
    // What was picked is no question any more.
    setSearch("");
    void lookUp(place, searchMethod);
  }

  function save() {
    if (lookup.state !== "found" || !areaCode) return;
    const { place, areaCodes } = lookup;
    updatePortInNewNumberSelection(
      getNewNumberPortInModalStoreData(place, areaCode, areaCodes[areaCode]),
      screenName,
    );
    updatePriceContext(NO_DISCOUNT);
    reportClick(analytics?.addNewNumberSaveLinkClick?.data);
    onSaved();
  }

  const areaCodes = lookup.state === "found" ? Object.keys(lookup.areaCodes) : [];
  const messages = {
    failed: text("buyingNumber.notLoaded"),
    found: areaCodes.length === 0 ? noAreaCodesMessage(labels) : undefined,
  } as Partial<Record<Lookup["state"], string>>;
  return {
    search,
    change,
    onAddressSelected,
    suggestions,
    isSearching: lookup.state === "searching",
    areaCodes,
    areaCode,
    choose: setAreaCode,
    save,
    /** There after a failure: the toast that offers it can be closed, and some offer none. */
    tryAgain: failed?.tryAgain,
    problem: messages[lookup.state],
  };
}
