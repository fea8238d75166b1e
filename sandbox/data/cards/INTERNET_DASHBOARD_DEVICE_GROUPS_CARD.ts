export { default } from "./ACTIVITY_DEVICE_GROUPS_CARD";
