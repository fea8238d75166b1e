import "leaflet/dist/leaflet.css";
import * as L from "leaflet";
import { drawnGround } from "./drawnGround";
import type { MapGround, MapHandle, MapPoint, MapRegion, MapViewProps } from "./types";

export type MapListeners = Pick<MapViewProps, "onPress" | "onPanDrag" | "onRegionChange">;

const MOVE_MS = 300;
const MARKER_ROOM = L.point(32, 64);

const latLngOf = ({ latitude, longitude }: MapPoint) => L.latLng(latitude, longitude);

/** Leaflet in the app's words. Only a screen that shows a map loads this file. */
export class BrowserMap implements MapHandle {
  private readonly map: L.Map;
  private readonly scale = L.control.scale({ metric: false });
  private readonly sizes: ResizeObserver;
  /** Asked for while the map had no size, as under another screen: how far to zoom is known only once it shows. */
  private unfitted?: MapRegion;

  constructor(element: HTMLElement, region: MapRegion, listeners: () => MapListeners) {
    this.map = L.map(element, {
      zoomControl: false,
      zoomSnap: 0,
      minZoom: 2,
      maxZoom: 19,
      boxZoom: false,
    });
    this.map.attributionControl.setPrefix(false);
    this.animateToRegion(region, 0);
    this.sizes = new ResizeObserver(() => {
      this.map.invalidateSize();
      if (this.unfitted) this.animateToRegion(this.unfitted, 0);
      // Also at the start, as phones do: the frame has widened the region that was asked for.
      if (this.map.getSize().x > 0) listeners().onRegionChange?.(this.region());
    });
    this.sizes.observe(element);

    this.map.on({
      click: ({ latlng }) => listeners().onPress?.({ latitude: latlng.lat, longitude: latlng.lng }),
      drag: () => listeners().onPanDrag?.(),
      moveend: () => listeners().onRegionChange?.(this.region()),
    });
  }

  animateToRegion(region: MapRegion, durationMs = MOVE_MS) {
    const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
    this.unfitted = this.map.getSize().x > 0 ? undefined : region;
    const zoom = this.map.getBoundsZoom(
      L.latLngBounds(
        [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
        [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
      ),
    );
    // A flight across a map without a size, as on a hidden tab, has no way.
    if (durationMs > 0 && !this.unfitted)
      this.map.flyTo(latLngOf(region), zoom, { duration: durationMs / 1000 });
    else this.map.setView(latLngOf(region), zoom, { animate: false });
  }

  setInteractive(isInteractive: boolean) {
    const { dragging, touchZoom, scrollWheelZoom, doubleClickZoom, keyboard } = this.map;
    for (const gesture of [dragging, touchZoom, scrollWheelZoom, doubleClickZoom, keyboard]) {
      if (isInteractive) gesture.enable();
      else gesture.disable();
    }
    this.map.getContainer().tabIndex = isInteractive ? 0 : -1;
    // On a card's small picture it would cover markers.
    if (isInteractive) this.scale.addTo(this.map);
    else this.scale.remove();
  }

  private region(): MapRegion {
    const [{ lat, lng }, bounds] = [this.map.getCenter(), this.map.getBounds()];
    return {
      latitude: lat,
      longitude: lng,
      latitudeDelta: bounds.getNorth() - bounds.getSouth(),
      longitudeDelta: bounds.getEast() - bounds.getWest(),
    };
  }

  // Each of the following answers with the function that takes it off the map again.

  /** It lies under all tiles, so it also shows where one of them fails. */
  addDrawnGround(isDark: boolean) {
    const picture = drawnGround(isDark);
    const createTile = () =>
      Object.assign(document.createElement("div"), { style: `background: ${picture} 0 0 / 100%` });
    return this.add(Object.assign(L.gridLayer({ zIndex: 0 }), { createTile }));
  }

  addTiles({ urlTemplate, credit = "" }: MapGround) {
    // Leaflet takes the credit as markup.
    const attribution = Object.assign(document.createElement("span"), { textContent: credit }).innerHTML;
    return this.add(L.tileLayer(urlTemplate, { attribution, zIndex: 1 }));
  }

  /** The element's upper left corner stands on the place. */
  addMarker(place: MapPoint, element: HTMLElement, zIndex = 0) {
    L.DomEvent.disableClickPropagation(element);
    // The keyboard also reaches markers beyond the edge.
    element.onkeyup = ({ key }) => {
      if (key === "Tab") this.map.panInside(latLngOf(place), { padding: MARKER_ROOM });
    };
    const icon = L.divIcon({ html: element, className: "", iconSize: [0, 0] });
    return this.add(L.marker(latLngOf(place), { icon, keyboard: false, zIndexOffset: zIndex * 1000 }));
  }

  addShape(
    outline: MapPoint[] | { center: MapPoint; radiusMeters: number },
    look: ShapeLook,
    onPress?: () => void,
  ) {
    const options = {
      fillColor: look.fillColor,
      fillOpacity: 1,
      stroke: Boolean(look.strokeColor),
      color: look.strokeColor,
      weight: look.strokeWidth ?? 1,
      interactive: Boolean(onPress),
      bubblingMouseEvents: false,
    };
    const shape = Array.isArray(outline)
      ? L.polygon(outline.map(latLngOf), options)
      : L.circle(latLngOf(outline.center), { ...options, radius: outline.radiusMeters });
    const remove = this.add(shape.on("click", () => onPress?.()));
    if (look.testID) shape.getElement()?.setAttribute("data-testid", look.testID);
    return remove;
  }

  private add(layer: L.Layer) {
    layer.addTo(this.map);
    return () => void layer.remove();
  }

  remove() {
    this.sizes.disconnect();
    this.map.off().stop().remove();
  }
}

interface ShapeLook {
  fillColor: string;
  strokeColor?: string;
  strokeWidth?: number;
  testID?: string;
}
