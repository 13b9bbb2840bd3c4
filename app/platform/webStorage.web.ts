/** The pages of the workbench share the browser's storage with the app. */
export const clearWebStorage = async () => {};
