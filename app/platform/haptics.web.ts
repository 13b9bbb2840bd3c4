export function vibrateLight() {}
