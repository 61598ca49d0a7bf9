"""The zones of the batting games: as they lie on the field, and as the map before a pitch shows them.

Borders and wedges are those of StadiumPlan, so what is lit is what scores.
"""
import math

from .geometry import fence, flat, polar
from .palette import INK, WHITE
from .picture import Picture
from .stadiums import BEARINGS, STADIUMS

INNER, OUTER, STANDS = .65, .85, 1.22           # shares of the way to the fence
BLUE, RED, YELLOW = '#2F9BFF', '#FF4A45', '#FFD22E'
DISTANCE_BANDS = {'Blue': (BLUE, INNER, OUTER), 'Red': (RED, OUTER, 1), 'Yellow': (YELLOW, 1, STANDS)}
DIRECTION_BANDS = {**DISTANCE_BANDS, 'Blue': (BLUE, 0, OUTER)}
WHOLE = (-45, 45)
# By side: the bearings of the wide and the narrow wedge, and where the game puts the figure.
WEDGES = {'Center': ((-17, 17), (-8, 8), -61), 'Left': ((-45, -20), (-45, -30), -91), 'Right': ((20, 45), (30, 45), -32)}
FLASH = '0:0  0.1:1  0.3:0.4  0.5:1  0.7:0.4  0.9:1  1.5:1  1.9:0'
FOLDER = 'bundles/match/events'
MAP_BOX = (-2900, -300, 2900, 4900)
MAP_SCALE = .085


def edge(park, share, first, last):
    """True places along a border, which runs straight from marker to marker."""
    markers = fence(park)

    def place(bearing):
        index = min(max(i for i, marker in enumerate(BEARINGS) if marker <= bearing), len(BEARINGS) - 2)
        (ax, ay), (bx, by), (dx, dy) = markers[index], markers[index + 1], polar(90 - bearing, 1)
        distance = (ax * (by - ay) - ay * (bx - ax)) / (dx * (by - ay) - dy * (bx - ax))
        return dx * distance * share, dy * distance * share

    return [place(bearing) for bearing in (first, *(b for b in BEARINGS if first < b < last), last)]


def band(park, near, far, bearings):
    return edge(park, far, *bearings) + (edge(park, near, *bearings)[::-1] if near else [(0, 0)])


class Zones:
    """A figure with one part, which each motion gives a picture and a place."""

    def __init__(self):
        self.files, self.lines = [], ['cutout', '# Drawn by the workshop: grounds/zones.py', '', 'part zone']

    def add(self, motion, park, bands, bearings, place, scale, alpha, opacity=.55):
        picture, corners = Picture(), []
        for colour, near, far in bands:
            shape = flat(band(park, near, far, bearings))
            picture.fill(colour, shape, opacity=opacity, ink=WHITE, line=10)
            corners += shape
        xs, ys = zip(*corners)
        box = [round(value) for value in (min(xs) - 8, min(ys) - 8, max(xs) + 8, max(ys) + 8)]
        x, y = (((box[i] + box[i + 2]) / 2 - place[i]) / scale for i in (0, 1))
        name = f'zone_{motion.lower()}'
        self.files.append((f'{FOLDER}/zones/{name}', picture.svg(box)))
        self.lines += ['', f'motion {motion}', f'    zone.picture  0:{name}', f'    zone.x        0:{x:.1f}',
                       f'    zone.y        0:{y:.1f}', f'    zone.scale    0:{1 / scale:.5f}', f'    zone.alpha    {alpha}']


def field():
    zones, near, dome = Zones(), STADIUMS[1], STADIUMS[4]
    zones.add('Event01_Borders', near, DISTANCE_BANDS.values(), WHOLE, (-62, 60), 2, '0:1', opacity=.2)
    for number, (name, part) in zip((1, 2, 2), DISTANCE_BANDS.items()):
        zones.add(f'0{number}_{name}_Zone', near, [part], WHOLE, (-62, 60), 2, FLASH, opacity=.75)
    for side, (wide, narrow, x) in WEDGES.items():
        for width, bearings in ((40, wide), (20, narrow)):
            zones.add(f'Event03_{side}Zone_{width}d', dome, DIRECTION_BANDS.values(), bearings, (x, 62), 1.92, '0:1')
    for name, part in DIRECTION_BANDS.items():
        zones.add(f'Event03_01_{name}Zone', dome, [part], WHOLE, (-61, 60), 1.92, '0:1')
    yield from zones.files
    yield f'{FOLDER}/event_zone.figure', '\n'.join(zones.lines) + '\n'


def small(picture):
    width, height = (round((MAP_BOX[i + 2] - MAP_BOX[i]) * MAP_SCALE) for i in (0, 1))
    return picture.svg(MAP_BOX).replace('<svg ', f'<svg width="{width}" height="{height}" ')


def chart(name, bands, bearings):
    picture = Picture()
    for colour, near, far in bands:
        picture.fill(colour, band(STADIUMS[4], near, far, bearings), ink=WHITE, line=36)
    return f'{FOLDER}/map/{name}', small(picture)


def ground():
    picture, park, base = Picture(), STADIUMS[4], 864 * math.sqrt(.5)
    picture.fill('#27356E', band(park, 0, STANDS, WHOLE), ink=INK, line=70)
    picture.fill('#2C7A4B', band(park, 0, 1, WHOLE), ink='#9DB2E6', line=30)
    picture.fill('#A9744B', [(0, 0)] + [polar(angle, 1480) for angle in range(45, 136, 5)])
    picture.fill('#2C7A4B', [(0, 120), (base - 120, base), (0, 2 * base - 120), (120 - base, base)])
    return f'{FOLDER}/map/map_ground', small(picture)


def maps():
    lines = ['cutout', '# Drawn by the workshop: grounds/zones.py', '', 'part area']
    charts = [(f'Event03_Ui__Map_{side}_{width}d', f'map_{side.lower()}_{width}', DIRECTION_BANDS.values(), bearings)
              for side, (wide, narrow, _) in WEDGES.items() for width, bearings in ((40, wide), (25, narrow))]
    charts += [(f'Event03_Ui__Map02_{name}', f'map_{name.lower()}', [part], WHOLE) for name, part in DIRECTION_BANDS.items()]
    for motion, name, bands, bearings in charts:
        yield chart(name, bands, bearings)
        lines += ['', f'motion {motion}', f'    area.picture  0:{name}', '    area.alpha    0:0  0.2:1  0.4:0.5  0.6:1']
    yield ground()
    yield f'{FOLDER}/event_map.figure', '\n'.join(lines) + '\n'


def draw():
    yield from field()
    yield from maps()
