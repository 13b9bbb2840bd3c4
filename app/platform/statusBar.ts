import { StatusBar } from 'react-native';

export const showDarkStatusBar = () => StatusBar.setBarStyle('dark-content');
