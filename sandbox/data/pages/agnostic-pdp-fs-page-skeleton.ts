/*
 * Exports the page that devicePage builds under this friendly page name.
 */
import { devicePage } from "../device-page/pages";

export default devicePage("myQuarvel Phone Details Pg");
