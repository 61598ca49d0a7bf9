"""The outfield wall with its advertising boards."""
import itertools
import math
import random

from .geometry import arc, circle, fence, flat, moved, outline, polar, wall_height
from .palette import CREAM, INK, WHITE, mix
from .stadiums import FLAT, PANELS


def wall(picture, park):
    """Its foot stands on the line between the fence markers."""
    markers, high, rnd = flat(fence(park)), wall_height(park), random.Random(1)
    prints = itertools.cycle(park.prints)
    for number in range(PANELS * (len(markers) - 1)):
        (ax, ay), (bx, by) = markers[number // PANELS:number // PANELS + 2]
        length = math.hypot(bx - ax, (by - ay) / FLAT) / PANELS

        def on(along, up):
            share = (number % PANELS + along / length) / PANELS
            return ax + (bx - ax) * share, ay + (by - ay) * share + up

        def part(colour, start, low, end, top):
            picture.fill(colour, [on(start, low), on(end, low), on(end, top), on(start, top)])

        paint = park.paint[number % len(park.paint)]
        if abs(by - ay) > 60:       # the light comes from the upper left
            paint = mix(paint, INK, .16) if by > ay else mix(paint, WHITE, .07)
        part(paint, 0, 0, length, high)
        WALLS[park.wall](part, paint, length, high, rnd)
        part(mix(paint, INK, .4), 0, 0, length, 9)
        part(mix(paint, INK, .5), -2, 0, 2, high)
        if number in park.boards:
            board, sign = next(prints)
            size = (high - 50) / 2.2
            part(INK, 12, 14, length - 12, high - 20)
            part(board, 17, 19, length - 17, high - 25)
            picture.fill(sign, *([on(length / 2 + x * size, high / 2 - 3 + y * size) for x, y in shape]
                                 for shape in SIGNS[park.boards[number]]))
    top = [(x, y + high) for x, y in markers]
    back = [(x, y + high) for x, y in flat(moved(outline(park), 26)[:len(markers)])]
    picture.fill(park.rail, top + back, ink=INK, line=5)
    picture.fill(mix(park.rail, INK, .28), [(x, y - 13) for x, y in top] + top[::-1])


def planks(part, paint, length, high, rnd):
    for i in range(7):
        part(mix(paint, INK, .35), length * i / 7 - 1.5, 9, length * i / 7 + 1.5, high)
        if rnd.random() < .4:
            part(mix(paint, WHITE, .1), length * i / 7 + 1.5, 9, length * (i + 1) / 7 - 1.5, high)


def pads(part, paint, length, high, rnd):
    part(mix(paint, WHITE, .22), 14, high - 34, length - 20, high - 26)
    part(mix(paint, WHITE, .12), 12, 26, 20, high - 40)


def bricks(part, paint, length, high, rnd):
    courses = round(high / 19)
    for i in range(courses):
        low, top = high * i / courses, high * (i + 1) / courses
        part(mix(paint, INK, .3), 0, low, length, low + 2)
        for j in range(4):
            start = length * (j + i % 2 / 2) / 4
            part(mix(paint, INK, .3), start, low, start + 3, top)
            if rnd.random() < .25 and j < 3:
                part(mix(paint, CREAM, .18), start + 4, low + 3, start + length / 4 - 1, top - 1)


def ribs(part, paint, length, high, rnd):
    for i in range(9):
        part(mix(paint, INK, .24), length * (i + .55) / 9, 9, length * (i + 1) / 9, high - 12)
        part(mix(paint, WHITE, .14), length * i / 9, 9, length * (i + .16) / 9, high - 12)


WALLS = {'planks': planks, 'pads': pads, 'bricks': bricks, 'ribs': ribs}


# Signs on the boards: one colour, within a radius of 1; inner outlines are holes.


def wheel(points, outer, inner):
    return [polar(90 + 180 * i / points, inner if i % 2 else outer) for i in range(2 * points)]


def mirrored(half):
    return half + [(-x, y) for x, y in reversed(half)]


SEAM = [(.62, .6), (.36, .3), (.28, 0), (.36, -.3), (.62, -.6),
        (.46, -.72), (.18, -.34), (.1, 0), (.18, .34), (.46, .72)]
SIGNS = {
    'ball': [circle((0, 0), 1, 24), SEAM, [(-x, y) for x, y in SEAM]],
    'star': [wheel(5, 1.1, .48)],
    'sun': [wheel(12, 1.15, .8), circle((0, 0), .62, 20), circle((0, 0), .5, 20)],
    'bolt': [[(.25, 1.1), (-.7, -.1), (-.08, -.1), (-.3, -1.1), (.7, .2), (.08, .2)]],
    'diamond': [wheel(2, 1.15, 1.15), wheel(2, .5, .5)],
    'drop': [[(0, 1.15)] + arc((0, -.3), .75, 35, -215, 20)],
    'leaf': [[(-1, -.9), (-.9, .3), (-.2, 1), (1, 1.05), (1.05, -.1), (.4, -.75), (-.55, -.75), (-.85, -1.05)],
             [(-.6, -.6), (.6, .7), (.7, .6), (-.5, -.7)]],
    'wave': [[(x / 5, y + .22 * math.sin(x * 1.3)) for x in range(-6, 7)]
             + [(x / 5, y - .3 + .22 * math.sin(x * 1.3)) for x in range(6, -7, -1)] for y in (.65, -.15)],
    'fish': [[(1.2, .05), (.7, .5), (0, .62), (-.6, .2), (-1.2, .6), (-1, 0), (-1.2, -.6), (-.6, -.2), (0, -.55),
              (.7, -.42)],
             circle((.65, .14), .12, 10)],
    'anchor': [mirrored([(0, 1.1), (.2, 1), (.28, .7), (.12, .45), (.5, .45), (.5, .25), (.12, .25), (.12, -.72),
                         (.55, -.5), (.72, -.15), (1, -.35), (.75, -.85), (0, -1.1)]), circle((0, .77), .13, 10)],
    'gear': [[polar(i * 7.5 + 3.75, 1.1 if i // 3 % 2 else .82) for i in range(48)], circle((0, 0), .38, 20)],
    'crown': [mirrored([(0, .95), (.55, 0), (1.15, .55), (1.05, -.75)]), mirrored([(.85, -.5), (.85, -.38)])],
    'note': [arc((-.45, -.7), .42, 80, 400, 20) + [(-.05, .8), (.85, 1.05), (.85, .6), (.15, .4), (.15, -.7)]],
}
