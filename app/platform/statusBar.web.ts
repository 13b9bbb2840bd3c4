export function showDarkStatusBar() {}
