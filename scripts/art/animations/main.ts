// Writes every animation of the app into assets/animations.
import './signs.ts';
import './scenes.ts';
