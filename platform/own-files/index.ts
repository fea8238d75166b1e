export { deleteOwnFiles, OWN_FOLDER, writeOwnFile } from "./ownFiles";
