import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { NOTICE_PICTURE_SIZE, Notice } from "./Notice";
import { text } from "./texts";

/** What a home's page shows to a customer without one, whom a link may have led there. */
export const NoHomeInternet = () => (
  <Notice
    picture={<MyQuarvelPictograms.ConnectedHome size={NOTICE_PICTURE_SIZE} />}
    title={text("noHomeInternet.title")}
    text={text("noHomeInternet.text")}
  />
);
