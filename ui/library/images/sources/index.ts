export { MayLoadContext, useLoadable } from "./MayLoadContext";
