import type { Car } from '../market/car.ts';
import { catalogue } from '../market/catalogue.ts';

export const noticeKinds = ['lastPrice', 'recommended', 'instantCash', 'advertisingPrice', 'trim'] as const;

export type NoticeKind = (typeof noticeKinds)[number];

/** What we have to tell the seller of a published car. */
export type Notices = {
  open: NoticeKind[];
  /** They were cleared all at once, and are given out only when asked for. */
  areDismissed: boolean;
  /** What the seller had said of the car, before the inspection corrected it. */
  submitted?: Pick<Car, 'trimLevel' | 'specs'>;
};

export const noticeIdOf = (car: Car, kind: NoticeKind) => car.id * 10 + noticeKinds.indexOf(kind);

/** From the base trim upwards. */
export const trimsOf = (car: Car): string[] =>
  catalogue.find(({ make, model }) => make === car.make && model === car.model)?.trims ?? [car.trim];

/** The changes to a car's record that close these notices. */
export const without = ({ notices }: Car, ...closed: NoticeKind[]): Partial<Car> => ({
  notices: notices && { ...notices, open: notices.open.filter((kind) => !closed.includes(kind)) },
});

/** One of each kind, about a car that its seller had taken for the dearest trim. */
export const everyNotice = (car: Car): Notices => ({
  open: [...noticeKinds],
  areDismissed: false,
  submitted: { trimLevel: 3, specs: car.specs },
});
