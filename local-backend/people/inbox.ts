export type Enquiry = {
  kind: 'reservation' | 'inspection' | 'dealership' | 'test drive' | 'question' | 'dealer offer' | 'trim';
  name: string;
  phone: string;
  details: Record<string, string | number>;
};

/** What people have sent through the app's and the web site's forms. The terminal stands in for the staff who read it. */
export class Inbox {
  readonly #enquiries = new Map<string, Enquiry>();

  /** Gives the reference that the sender is told. */
  add(enquiry: Enquiry) {
    const reference = `RX-${1001 + this.#enquiries.size}`;
    this.#enquiries.set(reference, enquiry);
    console.log(`${reference}: ${enquiry.kind} for +${enquiry.phone}`, JSON.stringify(enquiry.details));
    return reference;
  }

  /** With a time or without one. */
  hasTestDrive(phone: string, carId: number) {
    return [...this.#enquiries.values()].some(
      (each) => each.kind === 'test drive' && each.phone === phone && each.details.car === carId,
    );
  }

  byReference(reference: string) {
    return this.#enquiries.get(reference);
  }
}
