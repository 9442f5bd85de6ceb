import type { CSSProperties } from 'react';

import type { SliderProps } from './Slider';

const THUMB = `{
  appearance: none;
  box-sizing: border-box;
  width: 28px;
  height: 28px;
  border: 3px solid #FFF;
  border-radius: 14px;
  background: var(--thumb);
  box-shadow: 0 0 3px #000A;
}`;
const NAME = 'app-slider';
// Each browser would drop a rule that names the other's thumb too.
const RULES = ['::-webkit-slider-thumb', '::-moz-range-thumb']
  .map((thumb) => `.${NAME}${thumb} ${THUMB}`)
  .join('\n');

/** The browser's own slider, which a keyboard moves too. */
export const Slider = ({ label, start, end, color, onChange }: SliderProps) => (
  <>
    <style href={NAME} precedence="default">
      {RULES}
    </style>
    <input
      type="range"
      aria-label={label}
      defaultValue={start}
      max={end}
      onChange={({ currentTarget }) => onChange(currentTarget.valueAsNumber)}
      className={NAME}
      style={{ ...look, '--thumb': color } as CSSProperties}
    />
  </>
);

const look = { appearance: 'none', width: '100%', height: 44, margin: 0, background: 'none' };
