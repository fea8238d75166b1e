import { useHomeBan } from "@quarvel/features/internet/page";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Fetched, Page, useFetchAll, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Notice, Row, Rows, Words } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { getIOTExceptionList, type IOTException, type IOTExceptionList } from "./IOTServices";
import { IoTUrlDetails } from "./IoTUrlDetails";
import { text } from "./texts";

export default function IotExceptionsList({ route }: ScreenProps<"IotExceptionsList">) {
  const ban = useHomeBan(route.params);
  return (
    <Fetched
      fetching={useFetchAll([() => getIOTExceptionList({ ban })], [ban])}
      errorTitle={text("iotExceptions.notLoaded")}
    >
      {([list]) => <Exceptions {...list} />}
    </Fetched>
  );
}

function Exceptions({ exceptions, description, empty, details, analytics }: IOTExceptionList) {
  const [allowed, setAllowed] = useState(exceptions);
  // It stays while its sheet slides away.
  const [shown, setShown] = useState<IOTException>();
  const [isOpen, setIsOpen] = useState(false);
  usePageLoad(analytics?.pageLoad);

  function open(exception: IOTException) {
    setShown(exception);
    setIsOpen(true);
  }
  return (
    <Page color="uiRibbonBackgroundGray">
      {allowed.length === 0 ? (
        <Notice pictogram="GeneralSecurity" {...empty} />
      ) : (
        <Words styleName="bodyBaseRegular" color="textBody" text={description} />
      )}
      <Rows>
        {allowed.map((exception) => (
          <Row
            key={exception.id}
            icon={<MyQuarvelIcons.Link size={IconSize._MD} />}
            title={exception.address}
            description={exception.deviceName}
            onPress={() => open(exception)}
          />
        ))}
      </Rows>
      {shown && (
        <IoTUrlDetails
          key={shown.id}
          exception={shown}
          labels={details}
          isVisible={isOpen}
          onClose={() => setIsOpen(false)}
          onBlocked={() => setAllowed((list) => list.filter((other) => other !== shown))}
        />
      )}
    </Page>
  );
}
