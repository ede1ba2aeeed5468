/** Ids that are the same in every run: "ticket-1", "ticket-2" … */
export function createIds() {
  const last = new Map<string, number>();

  const nextNumber = (kind: string) => {
    const number = (last.get(kind) ?? 0) + 1;
    last.set(kind, number);
    return number;
  };

  return { nextNumber, next: (kind: string) => `${kind}-${nextNumber(kind)}` };
}

export type Ids = ReturnType<typeof createIds>;
