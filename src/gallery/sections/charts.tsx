/*
 * Draws four sample plots from data built once when the module loads. The index of a reading
 * serves as its x, which is what lines the readings up with the weekday ticks. Only the first plot
 * reacts to presses: the point it reports goes into state and comes back as the reading in that
 * example's title.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Bands, Bars, Curve, Dots, Plot, type Point } from '@/ui/charts';
import { colors, space } from '@/ui/theme';
import { Example, Examples } from '../Example';

/**
 * The fourth reading is undefined, so its point keeps x 3 but has no y, and the days after it stay
 * in place.
 */
const glucose = [92, 110, 98, 88, undefined, 104, 96].map((y, x) => ({ x, y }));
/**
 * Values run from 5.5 to 9, inside the 0 to 10 axis they are drawn on.
 */
const nights = [7.5, 6.2, 8, 7, 5.5, 9, 8.2].map((y, x) => ({ x, y }));
const days = ['dom', 'seg', 'ter', 'qua', 'qui', 'sex', 'sáb'];
/**
 * `at` is the x a label belongs to: 'qua' gets 3, the same x as the fourth reading.
 */
const week = days.map((label, at) => ({ at, label }));
/**
 * The sine swings between 40 and 100 and the remainder adds 0 to 16, so y stays within 40 to 116
 * and fits the 30 to 130 axis.
 */
const minute = Array.from({ length: 10_000 }, (_, x) => ({
  x,
  y: 70 + 30 * Math.sin(x / 400) + (x % 17),
}));

/**
 * Hours in the Bands plot count on past midnight instead of wrapping: 27 is 3 o'clock, so 23 to 27
 * spans four hours.
 */
export function Charts() {
  const width = useWindowDimensions().width - 2 * space.m;
  // Undefined until a press. The title also falls back to the hint for a point without y, while a
  // y of 0 would still show.
  const [picked, setPicked] = useState<Point>();
  return (
    <Examples>
      <Example of={`Plot · Curve, Dots · ${picked?.y ?? 'toque num ponto'}`}>
        <Plot
          description="Glicemia da semana: de 88 a 110"
          height={220}
          onPressPoint={setPicked}
          points={glucose}
          width={width}
          x={{ from: 0, to: 6, ticks: week, room: 20, grid: 'dashed' }}
          y={{ from: 85, to: 115, room: 10 }}
        >
          <Curve color={colors.green} points={glucose} />
          <Dots
            colorOf={({ y = 0 }) => (y > 100 ? colors.zelora.orange : colors.green)}
            points={glucose}
          />
        </Plot>
      </Example>
      <Example of="Bars">
        <Plot
          description="Sono da semana: de 5 a 9 horas"
          height={220}
          width={width}
          x={{ from: 0, to: 6, ticks: week, room: 20, grid: 'none' }}
          y={{ from: 0, to: 10 }}
        >
          <Bars color={colors.green} points={nights} radius={4} width={20} />
        </Plot>
      </Example>
      <Example of="Bands">
        <Plot
          description="Uma noite: sono profundo das 23 às 3 horas"
          height={160}
          width={width}
          x={{ from: 22, to: 31, grid: 'dashed' }}
          y={{
            from: 0,
            to: 2,
            ticks: [
              { at: 0.5, label: 'Profundo' },
              { at: 1.5, label: 'Leve' },
            ],
          }}
        >
          <Bands bottom={0.2} color={colors.purple} spans={[{ from: 23, to: 27 }]} top={0.8} />
          <Bands bottom={1.2} color={colors.green} spans={[{ from: 27, to: 30 }]} top={1.8} />
        </Plot>
      </Example>
      <Example of="10.000 pontos">
        <Plot
          description="Dez mil medições"
          height={220}
          width={width}
          x={{ from: 0, to: minute.length, room: 12 }}
          y={{ from: 30, to: 130 }}
        >
          <Curve color={colors.green} points={minute} />
        </Plot>
      </Example>
    </Examples>
  );
}
