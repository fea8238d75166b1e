/**
 * Supplies the English upload words; `{name}` takes the file's name.
 */
export const en = {
  documentUpload: {
    title: "Add a file",
    description: "Choose a picture or a document for your case.",
    gallery: "Photo gallery",
    documents: "Documents",
    remove: "Remove {name}",
  },
};
