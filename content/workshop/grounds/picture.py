"""Writes shapes in stadium units as SVG."""
from contextlib import contextmanager

from .stamps import STAMPS


class Picture:
    """Takes shapes in stadium units and writes them as SVG, whose y grows downwards."""

    def __init__(self, crowd=None):
        self.lines, self.stamps, self.depth = [], set(), 1
        self.crowd = crowd          # the picture that takes the people on its seats

    def place(self, x, y):
        return x, -y

    def outline(self, places):
        return 'M' + ' '.join(f'{round(x, 1):g} {round(y, 1):g}' for x, y in (self.place(*p) for p in places)) + 'Z'

    def fill(self, colour, *outlines, opacity=None, ink=None, line=8):
        """One colour for one or more outlines; an outline inside another one is a hole."""
        more = f' fill-opacity="{opacity}"' if opacity else ''
        more += f' stroke="{ink}" stroke-width="{line}"' if ink else ''
        self.write(f'<path fill="{colour}"{more} d="{"".join(map(self.outline, outlines))}"/>')

    def stamp(self, name, x, y, size=1):
        """One of STAMPS, standing at a place."""
        self.stamps.add(name)
        x, y = self.place(x, y)
        where = f'x="{x:.0f}" y="{y:.0f}"' if size == 1 else f'transform="translate({x:.0f} {y:.0f})scale({size:.2f})"'
        self.write(f'<use href="#{name}" {where}/>')

    @contextmanager
    def group(self, name, inside=None):
        if inside:
            self.write(f'<clipPath id="{name}-edge"><path d="{self.outline(inside)}"/></clipPath>')
        self.write(f'<g id="{name}"' + (f' clip-path="url(#{name}-edge)">' if inside else '>'))
        self.depth += 1
        yield
        self.depth -= 1
        self.write('</g>')

    def write(self, line):
        self.lines.append(' ' * self.depth + line)

    def svg(self, box):
        left, bottom, right, top = box
        stamps = [f'  <g id="{name}">{STAMPS[name]}</g>' for name in sorted(self.stamps)]
        return '\n'.join([
            f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="{left} {-top} {right - left} {top - bottom}"'
            ' fill-rule="evenodd" stroke-linejoin="round">',
            *([' <defs>', *stamps, ' </defs>'] if stamps else []), *self.lines, '</svg>\n'])
