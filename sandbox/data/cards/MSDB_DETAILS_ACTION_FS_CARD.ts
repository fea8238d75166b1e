export { default } from "./MSDB_DETAILS_ACTION_CARD";
