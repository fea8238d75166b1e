/*
 * Lets a tester step through the recorded calls and see the cookies sent and received with each.
 * The position is kept here, while the switch for the full text belongs to the parent, which also
 * sizes the panel by it.
 */
import type { NetworkCall } from "@quarvel/core/environment";
import { useState } from "react";
import { View } from "react-native";
import { CookiesButtons } from "./CookiesButtons";
import { CookiesLine } from "./CookiesLine";
import { getNetworkCallsSummary, getShownCookies } from "./cookieTexts";
import { SectionTitle } from "./SectionTitle";
import { TextToCopy } from "./TextToCopy";

interface NetworkCookiesProps {
  data: NetworkCall[];
  showAll: boolean;
  setShowAll: (showAll: boolean) => void;
}

/** One recorded call at a time, and all of them as one text. */
export function NetworkCookies({ data, showAll, setShowAll }: NetworkCookiesProps) {
  const [chosen, setIndex] = useState(0);
  // The list may have become shorter since the choice: with 4 chosen and three calls left, this
  // gives 2. An empty list gives -1, so call is undefined and nothing is drawn.
  const index = Math.min(chosen, data.length - 1);
  const call = data[index];
  if (!call) return null;
  // Cookies that were not recorded become empty strings, so the lines below can always search
  // them. In the full text, the summary covers all calls, but the cookies are those of the chosen
  // call.
  const { url, requestCookies = "", responseCookies = "", requestTime, responseTime = "" } = call;
  return (
    <View>
      <SectionTitle text="NETWORK CALLS" />
      <TextToCopy>{url}</TextToCopy>
      <CookiesLine title="REQ:" cookies={requestCookies} time={requestTime} />
      <CookiesLine title="RSP:" cookies={responseCookies} time={responseTime} />
      <CookiesButtons
        showPrevNext={data.length > 1}
        index={index}
        dataLength={data.length}
        setIndex={setIndex}
        setShowAll={() => setShowAll(!showAll)}
      />
      {showAll && (
        <TextToCopy>
          {[
            "\n\n\n\n----------- NETWORK LOG ------------\n\n",
            getNetworkCallsSummary(data),
            "\n\n\n\n----------- REQUEST CCOKIES ------------\n\n",
            getShownCookies(requestCookies),
            "\n\n\n\n----------- RESPONSE COOKIES------------\n\n",
            getShownCookies(responseCookies),
          ].join("")}
        </TextToCopy>
      )}
    </View>
  );
}
