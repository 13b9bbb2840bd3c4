/** Android and browsers read what appears in a live region by themselves. */
export const announce = (_text: string) => {};
