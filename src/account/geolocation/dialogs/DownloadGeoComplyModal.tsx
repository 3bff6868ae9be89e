/** The dialog that offers the location plug-in says everything with its buttons, which its frame draws. */
export const DownloadGeoComplyModal = () => null;
