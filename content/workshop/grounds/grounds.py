"""The grounds and outfield walls of the field view.

Stadium units: home plate at 0 0, x towards first base, y towards centre field. The ground lies flat and is shortened to 0.6
in y; walls, people and houses stand upright in the same picture.
"""
import random

from .beyond import BEYOND, Site
from .field import bases, chalk, dugouts, infield, mow, stand
from .geometry import Bowl, flat, moved, outline
from .layouts import layouts
from .light import floodlit, lit
from .palette import INK, mix
from .picture import Picture
from .sides.sides import sides
from .stadiums import GROUND_BOX, LOOKS, STADIUMS, WALL_BOX
from .wall import wall


def surroundings(picture, park):
    look, edge, bowl, rnd = LOOKS[park.look], outline(park), Bowl(park), random.Random(park.beyond)
    left, bottom, right, top = GROUND_BOX
    with picture.group('beyond'):
        picture.fill(look.land, [(left, bottom), (right, bottom), (right, top), (left, top)])
        BEYOND[park.beyond](Site(picture, park, bowl, rnd))
    with picture.group('stands'):
        picture.fill(mix(park.seats, INK, .5), flat(moved(edge, 90)))
        for start, end, rows in park.stands:
            stand(picture, bowl, bowl.angle(end), bowl.angle(start), range(rows), park.seats, rnd)
        picture.fill('#16382F', bowl.band(bowl.angle(5), bowl.angle(-5), 0, 2))     # behind the scoreboard's posts
        stand(picture, bowl, bowl.markers[0], bowl.markers[-1] + 360, range(9), park.seats, rnd)


def ground(picture, park):
    look, edge = LOOKS[park.look], outline(park)
    with picture.group('track'):
        for colour, distance in ((INK, 44), (park.paint[0], 36), (park.rail, 16), (INK, 6),
                                 (mix(park.track, INK, .3), 0), (park.track, -34)):
            picture.fill(colour, flat(moved(edge, distance)))
    with picture.group('grass', inside=flat(moved(edge, -130))):
        mow(picture, park.mowing, *look.grass)
    with picture.group('infield'):
        infield(picture, look)
        chalk(picture, park)
        bases(picture)
    with picture.group('dugouts'):
        dugouts(picture, park.rail)


def place(number):
    """The first two stadiums come with the program, each of the others in a bundle of its own."""
    return f"built-in/StadiumData/Stadium{number:02}" if number < 3 else f"bundles/stadium{number:02}_stadiumdata"


def draw():
    for number, park in STADIUMS.items():
        folder = place(number)
        for part, frame, depth in ((ground, GROUND_BOX, 'ground'), (wall, WALL_BOX, 'near')):
            picture = Picture()
            part(picture, park)
            yield f"{folder}/top/{part.__name__}_{number}", picture.svg(frame)
            for time in () if park.look == 'dome' else ('sunset', 'night'):
                yield f"{folder}/top/{part.__name__}_{number}_{time}", floodlit(picture.svg(frame), time, depth)
        around = Picture(crowd=Picture())
        surroundings(around, park)
        yield f"{folder}/top/crowd_top_{number}", around.crowd.svg(GROUND_BOX)
        if park.look == 'dome':
            yield f"{folder}/top/surroundings_{number}", around.svg(GROUND_BOX)
        else:
            for time in ('day', 'sunset', 'night'):
                yield f"{folder}/top/surroundings_{number}_{time}", lit(around.svg(GROUND_BOX), time)
        for name, picture in sides(number, park):
            yield f"{folder}/sides/{name}", picture
        for name, layout in layouts(number, park):
            yield f"{folder}/layouts/{name}.xml", layout
