/*
 * Exports the devicePage result under a name that marks it native.
 */
import { devicePage } from "../device-page/pages";

export default devicePage("myQuarvel Native Phone Details Pg");
