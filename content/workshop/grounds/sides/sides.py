"""The views down the foul lines, to which the camera turns after a good hit. The right one is drawn mirrored."""
import itertools
import math
import random

from ..palette import CHALK, INK, WHITE, mix
from ..stadiums import LOOKS
from ..wall import SIGNS, WALLS
from .rim import DEGREE, EYE, FAR, HORIZON, NEAR, POLE, band, bays, edge, shape
from .sketch import Sketch, box, polygon, polyline
from .stands import BUILDS, Stand, seat
from .views import VIEWS

FRAME, CROWD_FRAME = (-860, -640, 460, 600), (-860, -400, 460, 240)        # left, top, right, bottom
SIDE_WALL = 36
CLOSEST, FARTHEST = 170, 1180               # depths of the ground; the pole stands at 900
SLANT = 44                                  # how far the batter stands beside the foul line
OPEN_GRASS = '#74C254', '#64B046'
STRIPES = {'lines': (0,), 'rays': (0,), 'squares': (0, None), 'diamonds': (.3, -.3), 'rings': (None,)}


def ground_place(aside, depth):
    """Of a place so far inside the foul line and so far from the plate."""
    return POLE - SLANT + (aside + SLANT) * 900 / depth, HORIZON + EYE * 900 / depth


def patch(*places):
    return polygon(ground_place(*place) for place in places)


def mow(sketch, park):
    light, dark = LOOKS['dome'].grass if park.look == 'dome' else OPEN_GRASS
    top = ground_place(0, FARTHEST)[1]
    sketch.fill(light, box(FRAME[0], -FRAME[3], FRAME[2] - FRAME[0], FRAME[3] - top))
    for slope in STRIPES[park.mowing]:
        if slope is None:
            stripes = (patch((-600, depth), (1300, depth * 1.5), (1300, depth * 1.66), (-600, depth * 1.11))
                       for depth in (130 * 1.23 ** turn for turn in range(9)))
        else:
            stripes = (patch(*((aside + more + slope * depth, depth)
                               for more, depth in ((0, CLOSEST), (45, CLOSEST), (45, FARTHEST), (0, FARTHEST))))
                       for aside in range(-810, 1400, 90))
        sketch.fill(dark, ''.join(stripes), 1 if len(STRIPES[park.mowing]) == 1 else .6)


def infield(sketch, park):
    """Its corner, with the base."""
    look = LOOKS[park.look]
    arc = [(aside, 350 + .5 * aside - .0005 * aside ** 2) for aside in range(-16, 420, 18)]
    if park.look == 'dome':
        sketch.line(CHALK, 3, polyline(ground_place(*place) for place in arc[1:]), .8)
        clay = patch(*((8 + 36 * math.cos(turn / 4), 255 + 36 * math.sin(turn / 4)) for turn in range(25)))
    else:
        clay = patch((-16, CLOSEST), *arc, (420, 300), (60, 232), (26, 216), (15, 196), (14, CLOSEST))
    sketch.line(look.edge, 7, clay)
    sketch.fill(mix(look.clay, '#F0C48A', .25), clay)
    sketch.fill(look.worn, patch(*((10 + 22 * math.cos(turn / 4), 256 + 20 * math.sin(turn / 4)) for turn in range(25))), .3)
    sketch.fill(CHALK, patch((-1.6, CLOSEST), (1.6, CLOSEST), (1.8, 900), (-1.8, 900)))
    with sketch.at(*ground_place(9, 255)):
        sketch.fill('#B9C2D8', 'M-34 0L-4 12L36 2V-6H-34z')
        sketch.fill(WHITE, 'M-34-6L2-15L36-5L-4 5z')


def wall(sketch, park, start, end, high, is_left):
    """The panels are those of the field view, which are twice as large."""
    rnd, prints = random.Random(1), itertools.cycle(park.prints[::1 if is_left else -1])
    signs = itertools.cycle(list(park.boards.values())[::1 if is_left else -1])
    for number, (way, wide) in enumerate(bays(start, end, 84)):
        parts = {}

        def part(colour, left, low, right, top):
            parts[colour] = parts.get(colour, '') + band(way + left / 2.4, way + right / 2.4, low / 2.4, top / 2.4)

        paint = mix(park.paint[number % len(park.paint)], INK, .16 if start < 0 else 0)
        part(paint, -1, 0, wide * 2.4, high * 2.4)
        WALLS[park.wall](part, paint, wide * 2.4, high * 2.4, rnd)
        part(mix(paint, INK, .4), 0, 0, wide * 2.4, 9)
        part(mix(paint, INK, .5), -2, 0, 2, high * 2.4)
        for colour, outline in parts.items():
            sketch.fill(colour, outline)
        if start >= 0 and number % 4 != 0:
            board, ink = next(prints)
            sketch.fill(board, band(way + 8, way + wide - 8, 10, high - 9))
            half = min((high - 26) / 2, 17)
            sketch.fill(ink, ''.join(shape(way + wide / 2, high / 2, [(x * half, y * half) for x, y in points])
                                     for points in SIGNS[next(signs)]), rule='evenodd')
    sketch.fill(mix(park.rail, INK, .3), band(start, end, high - 4, high))
    sketch.fill(park.rail, band(start, end, high - 1.5, high + 3))


def fence_height(park):
    return 28 + 3 * park.fence


def stands_of(number, park, is_left):
    """Those of the outfield lie where the field view has them."""
    found = []
    for first, last, _ in park.stands:
        outer, inner = (-first, -last) if is_left else (last, first)
        if outer > 0:
            found.append(Stand(BUILDS[number], (45 - outer) * DEGREE, FAR if inner < 11 else (45 - inner) * DEGREE, fence_height(park) + 3))
    return [*found, Stand(BUILDS[number], NEAR, 0, SIDE_WALL + 3)]


def scenery(number, park, is_left, time):
    sketch = Sketch(time)
    if park.look != 'dome':
        VIEWS[park.beyond](sketch, is_left)
    sketch.depth = 'ground'
    mow(sketch, park)
    infield(sketch, park)
    for colour, wide in ((LOOKS[park.look].edge, 17), (park.track, 14), (mix(park.track, INK, .3), 4)):
        sketch.fill(colour, polygon(edge(NEAR, FAR, 2) + edge(NEAR, FAR, -wide)[::-1]))
    sketch.depth = 'near'
    for stand in stands_of(number, park, is_left):
        stand.draw(sketch, park.seats)
    wall(sketch, park, NEAR, 0, SIDE_WALL, is_left)
    wall(sketch, park, 0, FAR, fence_height(park), is_left)
    return sketch.svg(FRAME, not is_left)


def crowds(number, park, is_left):
    """Two halves, which bob in turn."""
    rnd = random.Random(number * 2 + is_left)
    places = [place for stand in stands_of(number, park, is_left) for place in stand.places(rnd)]
    rnd.shuffle(places)
    for half in range(2):
        sketch = Sketch()
        seat(sketch, sorted(places[half::2]), mix(park.seats, park.paint[0], .6), rnd)
        yield sketch.svg(CROWD_FRAME, not is_left)


def sides(number, park):
    for side, is_left in (('left', True), ('right', False)):
        for time in ('day',) if park.look == 'dome' else ('day', 'sunset', 'night'):
            ending = '' if park.look == 'dome' else f'_{time}'
            yield f'{side}_view_{number}{ending}', scenery(number, park, is_left, time)
        for half, picture in zip('ab', crowds(number, park, is_left)):
            yield f'{side}_crowd_{half}_{number}', picture
