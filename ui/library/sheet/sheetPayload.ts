import { createContext, useContext } from "react";

export const SheetPayloadContext = createContext<unknown>(undefined);

/** What the sheet around a component was shown with. */
export const useSheetPayload = <Payload>() => useContext(SheetPayloadContext) as Payload | undefined;
