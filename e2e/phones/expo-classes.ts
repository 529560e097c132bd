type Listener = (...news: unknown[]) => void;

/** The base classes that Expo's native core provides for its modules. */
export class EventEmitter {
  private readonly heard = new Map<string, Set<Listener>>();

  addListener(name: string, listener: Listener) {
    const listeners = this.heard.get(name) ?? new Set();
    this.heard.set(name, listeners.add(listener));
    return { remove: () => this.removeListener(name, listener) };
  }
  removeListener(name: string, listener: Listener) {
    this.heard.get(name)?.delete(listener);
  }
  removeAllListeners(name: string) {
    this.heard.delete(name);
  }
  emit(name: string, ...news: unknown[]) {
    for (const listener of [...(this.heard.get(name) ?? [])]) listener(...news);
  }
  listenerCount(name: string) {
    return this.heard.get(name)?.size ?? 0;
  }
}
export class NativeModule extends EventEmitter {}
export class SharedObject extends EventEmitter {
  release() {}
}
export class SharedRef extends SharedObject {}
