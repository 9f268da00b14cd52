/**
 * Compares versions by turning each into one whole number. The value is kept as it was given, and
 * `setVersion` updates `invalid` along with it, so a direct assignment to `version` would leave
 * the flag outdated. The comparison methods all go through `diff`, which gets its numbers from
 * `getAsInt` and `toInt`.
 */
const THREE_GROUPS = /^\d{1,2}\.\d{1,2}\.\d{1,2}$/;

type Version = AppVersionNumber | string | number | null | undefined;

/** A version such as 2.9.5. One of any other form counts as 0 in comparisons. */
export class AppVersionNumber {
  version: unknown;
  invalid = true;

  constructor(version?: unknown) {
    this.setVersion(version);
  }

  setVersion(version: unknown) {
    this.version = version;
    this.setInvalid();
  }

  /**
   * Gives false, not undefined, for an invalid version.
   */
  getVersion() {
    return this.isValid() && this.version;
  }

  setInvalid() {
    this.invalid = !THREE_GROUPS.test(this.toString());
  }

  isInvalid() {
    return this.invalid;
  }

  isValid() {
    return !this.invalid;
  }

  toString() {
    return String(this.version);
  }

  toInt() {
    if (this.invalid) return 0;
    // For 2.9.5 the total goes 2, 209, 20905. The pattern's limit of two digits per group keeps
    // one group from spilling into the next.
    return this.toString()
      .split('.')
      .reduce((total, group) => total * 100 + Number(group), 0);
  }

  ensureObj(value: Version) {
    return value instanceof AppVersionNumber ? value : new AppVersionNumber(value);
  }

  /** The two versions as numbers; given one, this version is the first. */
  getAsInt(...versions: [Version] | [Version, Version]): [number, number] {
    // The number of arguments decides, so an explicit undefined as the first of two counts as
    // version 0.
    const [first, second] = versions.length === 2 ? versions : [this, versions[0]];
    return [this.ensureObj(first).toInt(), this.ensureObj(second).toInt()];
  }

  diff(...versions: [Version] | [Version, Version]) {
    const [first, second] = this.getAsInt(...versions);
    return first - second;
  }

  compare(...versions: [Version] | [Version, Version]) {
    return Math.sign(this.diff(...versions));
  }

  /**
   * Equality is by number: '2.9.5' equals '02.09.05', and two invalid versions are equal because
   * both are 0.
   */
  equals(other: Version) {
    return this.diff(other) === 0;
  }

  gt(other: Version) {
    return this.diff(other) > 0;
  }

  lt(other: Version) {
    return this.diff(other) < 0;
  }
}
