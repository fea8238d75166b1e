import type { PropsWithChildren } from "react";
import { isOwnAddress } from "./isOwnAddress";
import { MayLoadContext } from "./MayLoadContext";

/** Around what others write: pictures and videos inside come from the carrier's hosts alone. */
export const OwnPictures = ({ children }: PropsWithChildren) => (
  <MayLoadContext value={isOwnAddress}>{children}</MayLoadContext>
);
