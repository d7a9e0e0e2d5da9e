export interface Option<Value> {
  label: string;
  value: Value;
  key?: string | number;
}

/** What all inputs with options take. */
export interface OptionsProps<Value> {
  options?: readonly Option<Value>[];
  /** Any value; records with the same content are the same choice. */
  value?: Value;
  onChange?(value: Value): void;
  label?: string;
  /** Names the field to screen readers where its question stands elsewhere. */
  accessibilityLabel?: string;
  error?: string | boolean;
}
