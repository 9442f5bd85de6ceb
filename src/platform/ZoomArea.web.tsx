/*
 * Wheel, pointers and double click all end in one state of scale, x and y, which the inner
 * element's transform draws. The refs keep what needs no drawing: the last event of each pressed
 * pointer, whether it has moved, and the timer of a single click. Moves are applied step by step,
 * each measured from the event before it, not from where the gesture began.
 */
import {
  type MouseEvent,
  type PointerEvent,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { View } from 'react-native';

import { DOUBLE_TAP, inSight, LARGEST } from './zoom';
import type { ZoomAreaProps } from './ZoomArea';

const WHOLE = { scale: 1, x: 0, y: 0 };

/** How much a turn of the wheel, or two fingers on a touchpad, enlarges. */
const WHEEL = 0.002;

/** How long a second click may take to come, in milliseconds. */
const DOUBLE_CLICK = 250;

/** Enlarges what it holds: two fingers, the wheel or a double click zoom, dragging moves it. */
export function ZoomArea({ children, style, onTap, onZoom }: ZoomAreaProps) {
  const area = useRef<HTMLDivElement>(null);
  const fingers = useRef(new Map<number, PointerEvent>());
  const hasMoved = useRef(false);
  const single = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [{ scale, x, y }, setPlace] = useState(WHOLE);

  // Working from the state as it is now lets several events before a render add up. The size is
  // held between 1 and LARGEST first, since the offsets are then fitted to that size.
  const change = (factor: number, right = 0, down = 0) =>
    setPlace((now) => {
      const { clientWidth, clientHeight } = area.current!;
      const size = Math.max(1, Math.min(now.scale * factor, LARGEST));
      return {
        scale: size,
        x: inSight(now.x + right, clientWidth, size),
        y: inSight(now.y + down, clientHeight, size),
      };
    });

  const isLarger = scale > 1;
  const tell = useEffectEvent((larger: boolean) => onZoom?.(larger));
  // This runs on mounting too, so the caller hears false at first. The effect event sees the
  // newest onZoom without making the effect run again.
  useEffect(() => tell(isLarger), [isLarger]);

  useEffect(() => {
    const element = area.current!;
    const turn = (event: WheelEvent) => {
      // Sideways it turns the pages, where the content stands among others.
      if (Math.abs(event.deltaX) > Math.abs(event.deltaY)) return;
      event.preventDefault();
      // The exponential keeps the factor above zero and makes turns cancel out: a deltaY of -100
      // gives about 1.22, one of 100 about 0.82, and together they give 1.
      change(Math.exp(-event.deltaY * WHEEL));
    };
    // React's own wheel listeners cannot keep the page from scrolling.
    element.addEventListener('wheel', turn, { passive: false });
    return () => element.removeEventListener('wheel', turn);
  }, []);

  const move = (event: PointerEvent) => {
    const before = fingers.current.get(event.pointerId);
    // A mouse that hovers unpressed has no entry here. An event without a change of place must not
    // count as a move, or the click after it would be lost.
    if (!before || (event.clientX === before.clientX && event.clientY === before.clientY)) return;
    hasMoved.current = true;
    const other = [...fingers.current.values()].find((finger) => finger !== before);
    const apart = (finger: PointerEvent) =>
      Math.hypot(finger.clientX - other!.clientX, finger.clientY - other!.clientY);
    // With a second finger down, the ratio of the distances zooms: from 100 to 110 pixels apart
    // gives 1.1. Otherwise the step itself moves the content.
    if (other) change(apart(event) / apart(before));
    else change(1, event.clientX - before.clientX, event.clientY - before.clientY);
    fingers.current.set(event.pointerId, event);
  };
  // A second click arrives with detail 2: it stops the timer and starts none, so a double click
  // never calls onTap. A drag ends in a click as well, which hasMoved holds back.
  const click = ({ detail }: MouseEvent) => {
    clearTimeout(single.current);
    if (detail === 1 && !hasMoved.current)
      single.current = setTimeout(() => onTap?.(), DOUBLE_CLICK);
  };
  const lift = (event: PointerEvent) => fingers.current.delete(event.pointerId);

  return (
    <View style={style}>
      <div
        ref={area}
        onPointerDown={(event) => {
          // With the capture, moves and the release still arrive when the pointer leaves the
          // element, so its entry gets deleted.
          event.currentTarget.setPointerCapture(event.pointerId);
          fingers.current.set(event.pointerId, event);
          hasMoved.current = false;
        }}
        onClick={click}
        onPointerMove={move}
        // The browser would carry the picture away.
        onDragStart={(event) => event.preventDefault()}
        onPointerUp={lift}
        onPointerCancel={lift}
        onDoubleClick={() => setPlace(scale > 1 ? WHOLE : { ...WHOLE, scale: DOUBLE_TAP })}
        style={{ height: '100%', overflow: 'hidden', touchAction: isLarger ? 'none' : 'pan-x' }}
      >
        <div
          style={{
            display: 'flex',
            flexDirection: 'column',
            alignItems: 'center',
            justifyContent: 'center',
            height: '100%',
            transform: `translate(${x}px, ${y}px) scale(${scale})`,
          }}
        >
          {children}
        </div>
      </div>
    </View>
  );
}
