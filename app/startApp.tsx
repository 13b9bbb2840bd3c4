/*
 * Registers a root component that draws one line of text.
 */
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
const App = () => <Text>hello</Text>;
export const startApp = () => registerRootComponent(App);
