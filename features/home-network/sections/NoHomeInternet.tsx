import { Notice } from "@quarvel/ui/page-pieces";
import { text } from "./texts";

/** What a home's page shows to a customer without one, whom a link may have led there. */
export const NoHomeInternet = () => (
  <Notice
    isCentred
    pictogram="ConnectedHome"
    title={text("noHomeInternet.title")}
    description={text("noHomeInternet.text")}
  />
);
