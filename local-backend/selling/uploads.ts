import { randomUUID } from 'node:crypto';

export type Upload = { id: string; carId: number; section: string; jpeg: Buffer };

/** The pictures that sellers have sent. Some are private papers, so no id can be guessed. */
export class Uploads {
  readonly #byId = new Map<string, Upload>();

  add(upload: Omit<Upload, 'id'>) {
    const id = randomUUID();
    this.#byId.set(id, { ...upload, id });
    return id;
  }

  byId(id: string) {
    return this.#byId.get(id);
  }

  hasAnyOf(carId: number) {
    return this.#byId.values().some((upload) => upload.carId === carId);
  }
}
