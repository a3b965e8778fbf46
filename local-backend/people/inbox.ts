export type Enquiry = {
  kind: 'reservation' | 'inspection' | 'dealership' | 'test drive' | 'question' | 'dealer offer' | 'trim';
  name: string;
  phone: string;
  details: Record<string, string | number>;
  /** A test drive without one is agreed by phone. */
  hasTime?: boolean;
};

/** What people have sent through the app's and the web site's forms. The terminal stands in for the staff who read it. */
export class Inbox {
  readonly #enquiries = new Map<string, Enquiry & { at: number }>();

  /** Gives the reference that the sender is told. */
  add(enquiry: Enquiry) {
    const reference = `RX-${1001 + this.#enquiries.size}`;
    this.#enquiries.set(reference, { ...enquiry, at: Date.now() });
    console.log(`${reference}: ${enquiry.kind} for +${enquiry.phone}`, JSON.stringify(enquiry.details));
    return reference;
  }

  /** Whether the buyer's last request for a test drive of the car still needs a time, and is no older than this. */
  awaitsDriveTime(phone: string, carId: number, since: number) {
    const request = [...this.#enquiries.values()].findLast(
      (each) => each.kind === 'test drive' && each.phone === phone && each.details.car === carId,
    );
    return request !== undefined && !request.hasTime && request.at >= since;
  }

  byReference(reference: string) {
    return this.#enquiries.get(reference);
  }
}
