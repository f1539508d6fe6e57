// Links carry text and numbers; screens that take no address also get whole records.
export type YolParams = Record<string, unknown>;
