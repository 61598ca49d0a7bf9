"""The stands of a side view: decks, what hangs between them, what covers them, and the people."""
import itertools
import math
from collections import defaultdict
from dataclasses import dataclass

from ..palette import CREAM, GOLD, INK, NIGHT, PINK, SKY, WHITE, mix
from . import rim
from .props import crystals, flag
from .rim import band, bays, place, shape, size
from .sketch import BULB, Shining, polyline

ROW, FASCIA, AISLES, HEADROOM = 16, 20, 125, 8
SHIRTS = '#DDE2EF', '#4767B2', '#C25B50', '#D9AC4C', '#8FA9D6'
SKINS, HAIR = ('#D9AC88', '#A9795A', '#7A5340'), ('#3F3436', '#6D5040', '#B24A44', '#33447E')
FLAGS = '#E45544', GOLD, '#3E9CF4', CREAM


@dataclass
class Build:
    decks: tuple                # rows of each, from below
    roof: object
    fascia: object = None
    side_decks: tuple = None    # along the side wall, if that stand differs
    side_roof: object = None


def scallops(start, end, up, width, drop):
    half = [(.5 - math.cos(i * math.pi / 6) / 2, -math.sin(i * math.pi / 6)) for i in range(7)]
    return [shape(way, up, [(x * wide, y * drop) for x, y in half]) for way, wide in bays(start, end, width)]


def bulbs(sketch, start, end, up, step, radius=3, glow=0):
    for way, wide in bays(start, end, step):
        x, y = place(way + wide / 2, up)
        if glow:
            sketch.glow(x, y, glow * size(way))
        sketch.discs(sketch.lamp(WHITE, BULB), radius * size(way), (x, y))


def posts(sketch, colour, start, end, low, top, width=4):
    ways = [way for way, _ in bays(start, end, AISLES)] + [end]
    sketch.fill(colour, ''.join(band(way - width / 2, way + width / 2, low, top) for way in ways))


def ribbon(board, *lights):
    def hang(sketch, start, end, up):
        sketch.fill(board, band(start, end, up, up + FASCIA))
        dashes = [band(way + 4, way + wide - 4, up + 6, up + 13) for way, wide in bays(start, end, 26)]
        for turn, colour in enumerate(lights):
            sketch.fill(Shining(colour), ''.join(dashes[turn::len(lights)]))
        sketch.fill(GOLD, band(start, end, up + FASCIA - 2.5, up + FASCIA))
    return hang


def life_rings(sketch, start, end, up):
    sketch.fill(WHITE, band(start, end, up, up + FASCIA))
    sketch.fill('#3E78C8', band(start, end, up, up + 3))
    for way, wide in bays(start, end, 42):
        for colour, radius in (('#E2603C', 6.5), (WHITE, 3.2)):
            sketch.discs(colour, radius * size(way), place(way + wide / 2, up + 11.5))


def icicles(sketch, start, end, up):
    sketch.fill('#201359', band(start, end, up, up + FASCIA))
    sketch.fill(Shining(PINK), band(start, end, up + 13, up + 17))
    sketch.fill('#CFF3FF', ''.join(
        shape(way, up + 9, [(0, 0), (wide, 0), (wide / 2, -7 - 3 * (i % 3))]) for i, (way, wide) in enumerate(bays(start, end, 13))))


def rosettes(sketch, start, end, up):
    sketch.fill('#E8DCBD', band(start, end, up, up + FASCIA))
    for colour, share in (('#D8433A', 1), (WHITE, .66), ('#2F56B0', .33)):
        for way, wide in bays(start, end, 42):
            middle, half = way + wide / 2, (wide / 2 - 2) * share
            sketch.fill(colour, scallops(middle - half, middle + half, up + FASCIA - 2, 99, 18 * share)[0])


def pennants(sketch, start, end, low, top):
    """A railing, and strings of flags from pole to pole."""
    sketch.fill('#F2E6C1', band(start, end, top, top + 4))
    posts(sketch, '#F2E6C1', start, end, low, top + 52)
    colours = itertools.cycle(FLAGS)
    for way, wide in bays(start, end, AISLES):
        string = [(way + wide * i / 8, top + 50 - i * (8 - i)) for i in range(9)]
        sketch.line('#FBE8B3', 1.4, polyline(place(*knot) for knot in string))
        for along, up in string[1:-1]:
            sketch.fill(next(colours), shape(along, up, [(-5.5, 0), (5.5, 0), (0, -14)]))
            if sketch.time == 'night':
                sketch.discs(Shining(BULB), 2.6 * size(along), place(along + 7, up))


def shed(paint, trim):
    def cover(sketch, start, end, low, top):
        sketch.fill(mix(paint, INK, .6), band(start, end, top, top + 24))
        posts(sketch, trim, start, end, low, top + 24)
        bulbs(sketch, start, end, top + 7, 62, glow=26)
        sketch.fill(paint, band(start - 8, end + 8, top + 24, top + 58))
        seams = bays(start, end, 20)
        sketch.fill(mix(paint, INK, .18), ''.join(band(way, way + 3, top + 26, top + 56) for way, _ in seams))
        sketch.fill(mix(paint, WHITE, .35), band(start - 8, end + 8, top + 55, top + 60))
        sketch.fill(trim, band(start - 8, end + 8, top + 21, top + 26) + ''.join(scallops(start - 8, end + 8, top + 22, 16, 8)))
        for turn, (way, _) in enumerate(bays(start, end, 2 * AISLES)):
            sketch.put(flag, *place(way + AISLES, top + 58), size(way + AISLES), FLAGS[turn % 3])
    return cover


def tents(sketch, start, end, low, top):
    posts(sketch, '#EBF1FE', start, end, low, top + 26)
    for turn, (way, wide) in enumerate(bays(start, end, AISLES)):
        slope = [(wide / 2 * i / 6, 52 * (i / 6) ** 2.2 + 2 * i) for i in range(7)]
        sketch.put(flag, *place(way + wide / 2, top + 84), .6 * size(way), ('#FB7D60', GOLD)[turn % 2])
        sketch.fill('#FBFCFE', shape(way, top + 24, slope + [(wide - x, y) for x, y in slope[::-1]]))
        sketch.fill('#D3DDF5', shape(way, top + 24, [(wide * .62, 0)] + [(wide - x, y) for x, y in slope[::-1]]))
        sketch.fill(('#FB7D60', '#2BB4C0')[turn % 2], ''.join(scallops(way, way + wide, top + 25, 18, 9)))
    bulbs(sketch, start, end, top + 10, 31, 2.4)


def parapet(paint, ornament=None):
    def cover(sketch, start, end, low, top):
        for turn, (way, wide) in enumerate(bays(start, end, 84) if ornament else ()):
            sketch.put(ornament, *place(way + wide / 2, top + 18), size(way), turn)
        sketch.fill(paint, band(start, end, top, top + 22))
        sketch.fill(mix(paint, WHITE, .3), band(start, end, top + 19, top + 23))
        for way, wide in bays(start, end, 34):
            sketch.discs(Shining(BULB), 9 * size(way), place(way + wide / 2, top + 10), opacity=.2)
            sketch.discs(Shining(BULB), 4 * size(way), place(way + wide / 2, top + 10))
    return cover


def arcade(sketch, start, end, low, top):
    stone = '#E8DCBD'
    sketch.fill(stone, band(start, end, top, top + 46))
    arch = [(.5 - .46 * math.cos(i * math.pi / 8), math.sin(i * math.pi / 8)) for i in range(9)]
    sketch.fill('#222848', ''.join(shape(way, top - 1, [(x * wide, y * 34) for x, y in arch])
                                   for way, wide in bays(start, end, AISLES / 2)))
    bulbs(sketch, start, end, top + 18, AISLES / 2, glow=24)
    posts(sketch, stone, start, end, low, top + 4, 7)
    sketch.fill('#51A997', band(start, end, top + 46, top + 72))
    sketch.fill('#448C86', ''.join(band(way, way + 3, top + 46, top + 72) for way, _ in bays(start, end, 25)))
    sketch.fill(GOLD, band(start, end, top + 43, top + 47))
    sketch.fill('#8DC6BA', band(start, end, top + 70, top + 74))
    for turn, (way, _) in enumerate(bays(start, end, AISLES)):
        sketch.put(flag, *place(way + AISLES / 2, top + 73), .85 * size(way), FLAGS[turn % 2])


def wings(sketch, start, end, low, top):
    sketch.fill('#5A1A30', band(start, end, top, top + 22))
    for way, wide in bays(start, end, 2 * AISLES):
        sweep = [(wide * i / 8, 66 * (1 - i / 8) ** 2) for i in range(9)]
        sketch.fill('#D4DDF5', shape(way, top + 20, [(wide * .12, 0), *sweep]))
        ribs = (polyline([place(way + wide * .14, top + 20), place(way + x, top + 20 + y)]) for x, y in sweep[:4])
        sketch.line('#9AA8D6', 2 * size(way), ''.join(ribs))
        sketch.fill('#FDFDFF', shape(way, top + 20, sweep + [(x - 10 * (1 - x / wide), y + 15) for x, y in sweep[::-1]]))
        sketch.fill('#FDD66D', shape(way, top + 18, sweep + [(x, y + 4) for x, y in sweep[::-1]]))
    bulbs(sketch, start, end, top + 9, 25, 3.4, glow=16)


BUILDS = {
    1: Build((4,), pennants, side_decks=(6,), side_roof=shed('#B5483F', '#F2E6C1')),
    2: Build((4,), tents, side_decks=(5,)),
    3: Build((6,), shed('#427C6B', '#E4D5B6')),
    4: Build((6, 6), parapet('#1E2F66'), ribbon('#142252', GOLD, SKY, WHITE)),
    5: Build((4, 5), parapet('#34527C', lambda sketch, turn: flag(sketch, FLAGS[turn % 4])), life_rings),
    6: Build((4, 4, 4), parapet('#29236B', crystals), icicles),
    7: Build((4, 5), arcade, rosettes),
    8: Build((4, 4, 4), wings, ribbon('#7F1A2B', '#FDD66D')),
}


class Stand:
    """One stretch of seats above a wall of some height."""

    def __init__(self, build, start, end, foot):
        is_side = start < 0
        self.start, self.end, self.foot, self.fascia = start, end, foot, build.fascia
        self.roof = is_side and build.side_roof or build.roof
        self.decks, self.top = [], foot - FASCIA
        for rows in is_side and build.side_decks or build.decks:
            self.decks.append((self.top + FASCIA, rows))
            self.top += FASCIA + rows * ROW + HEADROOM

    def draw(self, sketch, seats):
        start, end = self.start, self.end
        seats = mix(seats, INK, .12) if start < 0 else mix(seats, WHITE, .05)
        sketch.fill(mix(seats, INK, .55), band(start, end, 0, self.top + 1))
        for floor, rows in self.decks:
            heights = [floor + row * ROW for row in range(rows)]
            sketch.fill(seats, band(start, end, floor, floor + rows * ROW))
            sketch.fill(mix(seats, WHITE, .2), ''.join(band(start, end, up + 9, up + 13) for up in heights))
            sketch.fill(mix(seats, WHITE, .36), ''.join(
                band(way - 7, way + 7, up + step, up + step + 5)
                for way, _ in bays(start, end, AISLES)[1:] for up in heights for step in (1, 9)))
            if floor > self.foot:
                self.fascia(sketch, start, end, floor - FASCIA)
        self.roof(sketch, start, end, self.foot, self.top)
        if end < rim.FAR:
            sketch.fill(mix(seats, CREAM, .6), band(end - 3, end + 3, 0, self.top))

    def places(self, rnd):
        """Where people sit, clear of the aisles."""
        for floor, rows in self.decks:
            for row, (way, wide) in itertools.product(range(rows), bays(self.start, self.end, AISLES)):
                seat = way + 13 + rnd.random() * 5
                while seat < way + wide - 12:
                    if rnd.random() < .86:
                        yield (*place(seat, floor + row * ROW + rnd.random() * 2), size(seat))
                    seat += 13.5 * size(seat) / (place(seat + 1, 0)[0] - place(seat, 0)[0])


def seat(sketch, places, home, rnd):
    """People as strokes with round ends, gathered by colour and size. Every third wears the colour of the house."""
    layers = [defaultdict(str) for _ in range(3)]
    for x, y, scale in places:
        scale = round(scale * 8) / 8
        shirt = home if rnd.random() < .3 else rnd.choice(SHIRTS)
        layers[0][shirt, 11.6 * scale] += f'M{x:.0f} {y - 8 * scale:.0f}v{2 * scale:.0f}'
        head = y - 16 * scale
        skin = rnd.choice(SKINS)
        layers[1][skin, 8.4 * scale] += f'M{x:.0f} {head:.0f}h.1'
        if rnd.random() < .12:
            layers[1][skin, 3 * scale] += f'M{x - 6 * scale:.0f} {head + 4:.0f}l-2 {-11 * scale:.0f}'
        layers[2][rnd.choice(HAIR), 4.4 * scale] += f'M{x - 2 * scale:.1f} {head - 2.8 * scale:.0f}h{4 * scale:.1f}'
    for layer in layers:
        for (colour, width), way in layer.items():
            sketch.line(mix(colour, NIGHT, .14), width, way)
