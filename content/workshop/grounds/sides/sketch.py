"""A flat drawing in the light of one time of day. It is written in daylight colours; y grows downwards."""
from contextlib import contextmanager

from ..light import dimmed

BULB = '#FFF3C4'


class Shining(str):
    """A colour that no evening dims."""


def polygon(places):
    return 'M' + ' '.join(f'{round(x, 1):g} {round(y, 1):g}' for x, y in places) + 'Z'


def polyline(places):
    return polygon(places)[:-1]


def spots(places):
    return ''.join(f'M{x:.0f} {y:.0f}h.1' for x, y in places)


def box(left, up, wide, high):
    """Standing so far above 0."""
    return f'M{left:g} {-up:g}v{-high:g}h{wide:g}v{high:g}z'


class Sketch:
    def __init__(self, time='day'):
        self.time, self.depth, self.lines = time, 'far', []

    def lit(self, colour):
        return colour if isinstance(colour, Shining) else dimmed(colour, self.time, self.depth)

    def lamp(self, off, on='#FFD56B'):
        """The colour of something that is switched on after the day."""
        return off if self.time == 'day' else Shining(on)

    def fill(self, colour, outline, opacity=1, rule=None):
        self.write(f'fill="{self.lit(colour)}"' + (f' fill-rule="{rule}"' if rule else ''), outline, opacity)

    def line(self, colour, width, way, opacity=1):
        self.write(f'fill="none" stroke="{self.lit(colour)}" stroke-width="{round(width, 1):g}"', way, opacity)

    def discs(self, colour, radius, *places, opacity=1):
        self.line(colour, 2 * radius, spots(places), opacity)

    def glow(self, x, y, radius):
        if self.time != 'day':
            self.lines.append(f'<circle cx="{x:.0f}" cy="{y:.0f}" r="{radius:.0f}" fill="url(#glow)"/>')

    def write(self, paint, outline, opacity):
        if outline:
            self.lines.append(f'<path d="{outline}" {paint}' + (f' opacity="{opacity}"/>' if opacity < 1 else '/>'))

    @contextmanager
    def at(self, x, y, size=1, wide=None):
        self.lines.append(f'<g transform="translate({x:.0f} {y:.0f})scale({wide or size:.2f} {size:.2f})">')
        yield
        self.lines.append('</g>')

    def put(self, prop, x, y, size=1, *more):
        with self.at(x, y, size):
            prop(self, *more)

    def svg(self, frame, mirrored):
        left, top, right, bottom = frame
        glow = (f'<radialGradient id="glow"><stop offset="0" stop-color="{BULB}" stop-opacity=".6"/>'
                f'<stop offset="1" stop-color="{BULB}" stop-opacity="0"/></radialGradient>')
        view = f'{-right if mirrored else left} {top} {right - left} {bottom - top}'
        return '\n'.join([
            f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="{view}" stroke-linecap="round" stroke-linejoin="round">',
            glow, '<g transform="scale(-1 1)">' if mirrored else '<g>', *self.lines, '</g></svg>\n'])
