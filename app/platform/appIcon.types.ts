/** The pictures that the app can have on the home screen; "default" is its own. */
export type AppIconName = 'default' | 'original' | 'darkMode' | 'pride';
