import { NativeUrl } from "@quarvel/core/types";
import { NothingYet } from "@quarvel/frame/pages/plain-page";
import { text } from "./texts";

/** In place of a home page without cards, in all generations. */
export const EmptyHome = () => (
  <NothingYet
    pictogram="ConnectedHome"
    title={text("emptyHome.title")}
    description={text("emptyHome.text")}
    wayOn={{ label: text("emptyHome.shop"), url: NativeUrl.SHOP }}
  />
);
