import { type InputHTMLAttributes, type ReactNode, useId } from "react";

interface FieldProps extends InputHTMLAttributes<HTMLInputElement> {
  label: string;
  /** Said below the field for as long as there is no error. */
  hint?: string;
  error?: string;
  /** Stands in the box before the input, such as an icon. */
  before?: ReactNode;
  /** Stands in the box after the input, such as a button. */
  after?: ReactNode;
}

/** An input with its label, and with its error or hint tied to it. */
export function Field({ label, hint, error, before, after, ...input }: FieldProps) {
  const id = useId();
  const note = error || hint;
  return (
    <div className="field">
      <label className="field-label" htmlFor={id}>
        {label}
      </label>
      <div className="field-box">
        {before}
        <input
          {...input}
          id={id}
          aria-invalid={error ? true : undefined}
          aria-describedby={note ? `${id}-note` : undefined}
        />
        {after}
      </div>
      {note && (
        <p id={`${id}-note`} className={error ? "field-error" : "field-hint"}>
          {note}
        </p>
      )}
    </div>
  );
}
