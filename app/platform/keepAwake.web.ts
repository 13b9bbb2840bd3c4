/** The workbench stays on by itself. */
export const useKeepAwake = () => {};
