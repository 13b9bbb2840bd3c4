/**
 * What the map library needs to be laid out. Its own style sheet would be loaded with the app's
 * page, before anybody has seen a map.
 */
const STYLE = `
.leaflet-container { overflow: hidden; touch-action: none; user-select: none; outline-offset: -2px }
.leaflet-pane, .leaflet-pane > svg, .leaflet-tile, .leaflet-tile-container { position: absolute; left: 0; top: 0 }
.leaflet-pane > svg { pointer-events: none }
.leaflet-tile { visibility: hidden; -webkit-user-drag: none }
.leaflet-tile-loaded { visibility: inherit }
.leaflet-tile-pane { z-index: 1 }
.leaflet-overlay-pane { z-index: 2 }
.leaflet-control-container { position: absolute; right: 0; bottom: 0; z-index: 3 }
.leaflet-control-attribution { padding: 0 6px; font: 11px/16px Figtree, sans-serif; color: #333; background: rgba(255, 255, 255, .8) }
.leaflet-control-attribution a { color: inherit }
.leaflet-zoom-animated { transform-origin: 0 0 }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform .25s cubic-bezier(0, 0, .25, 1) }
.leaflet-zoom-anim .leaflet-zoom-hide { visibility: hidden }
.leaflet-grab { cursor: grab }
.leaflet-dragging .leaflet-grab { cursor: grabbing }
`;

const sheet = document.createElement('style');
sheet.textContent = STYLE;
document.head.append(sheet);
