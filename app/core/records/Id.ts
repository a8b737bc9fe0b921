/** The services write some ids as numbers and others as texts; the app only hands them on. */
export type Id = string | number;
