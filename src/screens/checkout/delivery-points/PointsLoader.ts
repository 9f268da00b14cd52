import { Geocoder } from '@/api/places/Geocoder';
import { lockerPoints, MAX_NEARBY } from '@/api/places/lockerPoints';
import type { DeliveryPoint } from '@/api/records/delivery';
import type { Coordinates } from '@/platform/location/types';
import type { Region } from '@/platform/map/types';
import { zoomLevelOf } from './regions';

export type LoadedPoints = { region: Region; points: DeliveryPoint[]; isLoadingAll: boolean };

type Listeners = { onChange: (state: LoadedPoints) => void; onError: (error: unknown) => void };

/** Keeps the lockers of a map: those nearby, until a wide view or a search asks for all of them. */
export class PointsLoader {
  state: LoadedPoints;
  /** Every point seen, which stays selectable after the list has changed. */
  private readonly index = new Map<string, DeliveryPoint>();
  /** The load of all points, from its start on, unless it fails. */
  private load_all?: Promise<void>;
  private newest = 0;

  constructor(
    region: Region,
    private readonly listeners: Listeners,
  ) {
    this.state = { region, points: [], isLoadingAll: false };
  }

  async regionChanged(region: Region) {
    this.update({ region });
    const zoom = zoomLevelOf(region);
    if (this.load_all || zoom > 2) await this.loadAll();
    else await this.loadPoints(lockerPoints.near(region, zoom > 1 ? MAX_NEARBY : 100));
  }

  async findNamed(name: string) {
    await this.loadPoints(lockerPoints.named(name));
    return this.index.get(name);
  }

  /** Where the text leads: to the locker of that code, the first whose code starts so, or an address. */
  async locate(text: string, country_id: string): Promise<Coordinates | undefined> {
    const q = text.trim();
    const code = q.toUpperCase();
    await this.loadAll();
    const point =
      this.index.get(code) ?? this.state.points.find(({ name }) => name.toUpperCase().startsWith(code));
    return point?.location ?? Geocoder.find({ q, country_id }).catch(() => undefined);
  }

  private loadAll() {
    if (!this.load_all) {
      this.update({ isLoadingAll: true });
      this.load_all = this.loadPoints(lockerPoints.all(this.state.region)).then((succeeded) => {
        if (!succeeded) this.load_all = undefined;
        this.update({ isLoadingAll: false });
      });
    }
    return this.load_all;
  }

  /** A late answer is only indexed: it must not take the place of the full list, which is never asked for again. */
  private async loadPoints(request: Promise<DeliveryPoint[]>) {
    const mine = ++this.newest;
    try {
      const points = await request;
      for (const point of points) this.index.set(point.id, point);
      if (mine === this.newest) this.update({ points });
      return true;
    } catch (error) {
      if (mine === this.newest) this.listeners.onError(error);
      return false;
    }
  }

  private update(changes: Partial<LoadedPoints>) {
    this.state = { ...this.state, ...changes };
    this.listeners.onChange(this.state);
  }
}
