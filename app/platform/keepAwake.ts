/** Keeps the screen on as long as the component that uses it is there. */
export { useKeepAwake } from 'expo-keep-awake';
