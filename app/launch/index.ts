export { LaunchPicture } from "./LaunchPicture";
