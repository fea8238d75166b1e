export { deleteOwnFiles, downloadOwnFile, OWN_FOLDER, writeOwnFile } from "./ownFiles";
