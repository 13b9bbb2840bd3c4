import {
  type CircleOptions,
  circle,
  circleMarker,
  type LatLngBoundsExpression,
  type Map as LeafletMap,
  map as makeMap,
  tileLayer,
} from 'leaflet';
import './leafletStyle';
import { getMapTiles } from '#/config/build';
import type { MapRegion } from '#/config/mapRegions';
import type { MapViewProps } from './MapView.types';

const boundsOf = (region: MapRegion): LatLngBoundsExpression => [
  [region.latitude - region.latitudeDelta / 2, region.longitude - region.longitudeDelta / 2],
  [region.latitude + region.latitudeDelta / 2, region.longitude + region.longitudeDelta / 2],
];

/** Moves the map so that its middle is the region's and all of the region fits in. */
function showRegion(map: LeafletMap, region: MapRegion, milliseconds = 0) {
  const zoom = map.getBoundsZoom(boundsOf(region));
  const centre = { lat: region.latitude, lng: region.longitude };
  if (milliseconds < 10) map.setView(centre, zoom, { animate: false });
  else map.flyTo(centre, zoom, { duration: milliseconds / 1000 });
}

function readRegion(map: LeafletMap): MapRegion {
  const { lat, lng } = map.getCenter().wrap();
  const bounds = map.getBounds();
  return {
    latitude: lat,
    longitude: lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

/** Keeps the middle of the map where it is when its frame changes. */
function followSize(map: LeafletMap, frame: HTMLElement) {
  const observer = new ResizeObserver(() => {
    // A screen behind another one has no size.
    if (frame.clientWidth > 0) map.invalidateSize({ animate: false });
  });
  observer.observe(frame);
  map.on('unload', () => observer.disconnect());
}

/** Tells of every move, and whether it is the user's. */
function reportMoves(map: LeafletMap, frame: HTMLElement, getProps: () => MapViewProps) {
  let isGesture = false;
  const touch = () => {
    isGesture = true;
    getProps().onTouchStart?.();
  };
  const complete = () => getProps().onRegionChangeComplete?.(readRegion(map), { isGesture });
  for (const name of ['pointerdown', 'wheel', 'keydown']) frame.addEventListener(name, touch);
  // A touch ends an animation half-way, and the library doesn't tell.
  frame.addEventListener('pointerup', complete);
  map.on('move', () => getProps().onRegionChange?.(readRegion(map), { isGesture }));
  map.on('moveend', complete);
  map.on('drag', () => getProps().onPanDrag?.());
  return (region: MapRegion, milliseconds?: number) => {
    isGesture = false;
    showRegion(map, region, milliseconds);
  };
}

const makeDot = () =>
  circleMarker([0, 0], {
    radius: 8,
    color: 'white',
    weight: 3,
    fillColor: '#1A73E8',
    fillOpacity: 1,
    interactive: false,
  });

/** Draws a map into the frame. */
export function createMap(frame: HTMLElement, getProps: () => MapViewProps) {
  const { initialRegion, region = initialRegion, scrollEnabled = true } = getProps();
  const { zoomEnabled = true } = getProps();
  const map = makeMap(frame, {
    zoomControl: false,
    maxZoom: 19,
    worldCopyJump: true,
    inertia: false,
    trackResize: false,
    dragging: scrollEnabled,
    keyboard: scrollEnabled,
    scrollWheelZoom: zoomEnabled,
    touchZoom: zoomEnabled,
    doubleClickZoom: zoomEnabled,
  });
  map.attributionControl.setPrefix(false);
  const { url, credit } = getMapTiles();
  tileLayer(url, { attribution: credit, maxZoom: 19 }).addTo(map);
  if (region) showRegion(map, region);
  else map.fitWorld();
  followSize(map, frame);
  return {
    map,
    animateToRegion: reportMoves(map, frame, getProps),
    makeDot,
    drawCircle: (options: CircleOptions) =>
      circle([0, 0], { weight: 1, fillOpacity: 1, interactive: false, ...options }).addTo(map),
  };
}
export type DrawnMap = ReturnType<typeof createMap>;
