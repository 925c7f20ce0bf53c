/** Makes a value when it is first asked for: what the first screen doesn't need mustn't delay it. */
export function atFirstUse<Value>(make: () => Value): () => Value {
  let made: { value: Value } | undefined;
  return () => {
    made ??= { value: make() };
    return made.value;
  };
}
