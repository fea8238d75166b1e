/*
 * Lists the addresses a home has allowed and opens a sheet for the one that is tapped. The outer
 * component fetches the list for the account; the inner one copies it into state, so that a
 * blocked address disappears without another fetch. The sheet reports back through onBlocked and
 * onClose.
 */
import { useHomeBan } from "@quarvel/features/internet/page";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Fetched, Page, useFetchAll, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Notice, Row, Rows, Words } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { getIOTExceptionList, type IOTException, keyOf } from "./IOTServices";
import { IoTUrlDetails } from "./IoTUrlDetails";
import { PAGE_LOAD } from "./reports";
import { text } from "./texts";

export default function IotExceptionsList({ route }: ScreenProps<"IotExceptionsList">) {
  const ban = useHomeBan(route.params);
  return (
    <Fetched
      fetching={useFetchAll([() => getIOTExceptionList({ ban })], [ban])}
      errorTitle={text("iotExceptions.notLoaded")}
    >
      {([list]) => <Exceptions ban={ban} exceptions={list} />}
    </Fetched>
  );
}

function Exceptions({ ban, exceptions }: { ban: string; exceptions: IOTException[] }) {
  // The fetched list is only the starting value. Later removals happen here, and a changed prop
  // has no effect until the component mounts again.
  const [allowed, setAllowed] = useState(exceptions);
  // It stays while its sheet slides away.
  const [shown, setShown] = useState<IOTException>();
  // Closing changes this flag alone, so the sheet keeps its content.
  const [isOpen, setIsOpen] = useState(false);
  usePageLoad(PAGE_LOAD);

  function open(exception: IOTException) {
    setShown(exception);
    setIsOpen(true);
  }
  // Blocking the last address empties the list and brings up the notice. The sheet is keyed by its
  // exception, so another address starts without the previous one's error. onBlocked removes the
  // exception its own render showed, even if another has been opened since.
  return (
    <Page color="uiRibbonBackgroundGray">
      {allowed.length === 0 ? (
        <Notice
          pictogram="GeneralSecurity"
          title={text("iotExceptions.empty.title")}
          description={text("iotExceptions.empty.description")}
        />
      ) : (
        <Words styleName="bodyBaseRegular" color="textBody" text={text("iotExceptions.description")} />
      )}
      <Rows>
        {allowed.map((exception) => (
          <Row
            key={keyOf(exception)}
            icon={<MyQuarvelIcons.Link size={IconSize._MD} />}
            title={exception.address}
            description={exception.deviceName}
            onPress={() => open(exception)}
          />
        ))}
      </Rows>
      {shown && (
        <IoTUrlDetails
          key={keyOf(shown)}
          ban={ban}
          exception={shown}
          isVisible={isOpen}
          onClose={() => setIsOpen(false)}
          onBlocked={() => setAllowed((list) => list.filter((other) => other !== shown))}
        />
      )}
    </Page>
  );
}
