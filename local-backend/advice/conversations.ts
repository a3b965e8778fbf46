/** The assistant's conversations. All that is kept of one is which car it is about. */
export class Conversations {
  readonly #cars = new Map<string, number>();

  open(carId: number) {
    const chatId = `chat-${this.#cars.size + 1}`;
    this.#cars.set(chatId, carId);
    return chatId;
  }

  isAbout(chatId: string, carId: number) {
    return this.#cars.get(chatId) === carId;
  }
}
