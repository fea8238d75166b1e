/*
 * Passes the named trial module on as a default export.
 */
import { TryQuarvelModule } from "./tryQuarvelModule";

export default TryQuarvelModule;
