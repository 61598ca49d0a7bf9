"""Grass, clay, chalk, bases, the stands along the foul lines and the dugouts."""
import itertools
import math

from .geometry import arc, beside_line, circle, flat, polar, true
from .palette import CHALK, GOLD, INK, NIGHT, WHITE, mix
from .stadiums import DUGOUT, FIRST, FLAT, FOOT, GROUND_BOX, INFIELD_EDGE, LOOKS, MOUND, SECOND, THIRD


def mow(picture, pattern, light, dark):
    def stripes(angle, first, wide):
        return [flat([polar(angle, start + a, polar(angle + 90, b)) for a, b in
                      ((0, -6000), (wide, -6000), (wide, 6000), (0, 6000))]) for start in range(first, 5000, 2 * wide)]

    picture.fill(light, flat([(-3000, -1200), (3000, -1200), (3000, 4400), (-3000, 4400)]))
    if pattern == 'lines':
        picture.fill(dark, *stripes(0, -2625, 210))
    elif pattern == 'rings':
        picture.fill(dark, *(flat(circle(true(MOUND), radius)) for radius in range(170, 4200, 170)))
    elif pattern == 'rays':
        picture.fill(dark, *(flat([(0, -700), polar(a, 6000), polar(a + 4, 6000)]) for a in range(22, 158, 8)))
    else:
        turn = {'squares': 0, 'diamonds': 45}[pattern]
        for angle in (turn, turn + 90):
            picture.fill(dark, *stripes(angle, -4920, 240), opacity=.55)


def infield(picture, look):
    mound, corners = true(MOUND), [true(base) for base in (FIRST, SECOND, THIRD)]
    radius = INFIELD_EDGE / FLAT - mound[1]
    rounds = [((0, -20), 205, 999)] + [(corner, 150, 86) for corner in corners]

    def within(places, margin):
        """Without what lies farther than this beyond the foul lines."""
        return flat([(x, y) for x, y in places if y >= abs(x) - margin])

    for place, size, margin in rounds:
        picture.fill(look.edge, within(circle(place, size + 9), margin + 13))
    if look is LOOKS['dome']:       # turf between the bases, and a painted line where the clay would end
        picture.fill(CHALK, within(arc(mound, radius, 0, 180) + arc(mound, radius - 14, 180, 0), 0), opacity=.8)
    else:
        turf = [place for corner, size, start in zip([(0, 0)] + corners, (215, 150, 150, 150), (135, 225, 315, 45))
                for place in arc(corner, size, start, start - 90, 24)
                if abs(place[0]) + abs(place[1] - corners[0][1]) <= corners[0][1] - 100]
        skin = [(0, -90)] + arc(mound, radius, -60, 240, 150)
        picture.fill(look.clay, within(skin, 91), flat(turf), ink=look.edge, line=9)
        for rake in (880, 816):
            picture.fill(look.worn, within(arc(mound, rake, 0, 180) + arc(mound, rake - 22, 180, 0), -40), opacity=.3)
    for place, size, margin in rounds:
        picture.fill(look.clay, within(circle(place, size), margin))
        picture.fill(look.worn, within(circle(place, size * .7), margin), opacity=.4)
    picture.fill(look.clay, flat(circle(mound, 118)), ink=look.edge, line=9)
    picture.fill(look.worn, flat(circle((0, mound[1] + 6), 86)), opacity=.45)
    picture.fill(mix(look.clay, CHALK, .25), flat(circle((-8, mound[1] + 14), 54)))


def chalk(picture, park):
    def box(place, wide, deep, turn=0):
        corners = (-1, -1), (1, -1), (1, 1), (-1, 1)
        return flat([polar(turn, a * wide / 2, polar(turn + 90, b * deep / 2, place)) for a, b in corners])

    picture.fill(CHALK, box(true(MOUND), 52, 13))
    picture.fill(CHALK, box((0, -122), 108, 92), box((0, -118), 92, 84))
    for side in (1, -1):
        batter, coach, pole = (side * 86, 0), beside_line(640, 230, side), FOOT * park.feet[1 + side]
        picture.fill(CHALK, box(batter, 86, 146), box(batter, 70, 130))
        picture.fill(CHALK, box(coach, 190, 100, 45 * side), box(coach, 174, 84, 45 * side))
        # the outer edge of the chalk is the foul line itself: a ball on the chalk is fair
        line = (130, 0), (pole, 0), (pole, -15), (130, -15)
        picture.fill(CHALK, flat([beside_line(*place, side) for place in line]))


def bases(picture):
    def square(x, y, size):
        return [(x, y - size * FLAT), (x + size, y), (x, y + size * FLAT), (x - size, y)]

    for x, y in (FIRST, SECOND, THIRD):
        picture.fill(INK, square(x, y - 5, 40), opacity=.3)
        picture.fill('#C9CCD6', square(x, y - 2, 35), ink=INK, line=5)
        picture.fill('#FFFFFF', square(x, y + 4, 33))
    plate = [(-29, 14), (29, 14), (29, -3), (0, -20), (-29, -3)]
    picture.fill('#C9CCD6', [(x, y - 4) for x, y in plate], ink=INK, line=4)
    picture.fill('#FFFFFF', plate)


def stand(picture, bowl, start, end, rows, colour, rnd):
    """Rows of seats between two angles, with stairs and people."""
    blocks = max(1, round((end - start) / 11))
    stairs = [start + (end - start) * i / blocks for i in range(blocks + 1)]
    for row in rows:
        picture.fill(mix(colour, NIGHT, .3 + .15 * (row % 2)), bowl.band(start, end, row, row + 1))
        picture.fill(mix(colour, WHITE, .18), bowl.band(start, end, row, row + .1))
    for angle in stairs[1:-1]:
        picture.fill(mix(colour, WHITE, .08), bowl.band(angle - .45, angle + .45, rows.start, rows.stop))
    picture.fill(mix(colour, INK, .6), bowl.band(start, end, rows.stop, rows.stop + .35))
    people = [place for row in rows for left, right in itertools.pairwise(stairs)
              for place in seated(bowl, left + .9, right - .7, row)]
    for x, y, angle in sorted(people, key=lambda place: -place[1]):
        if rnd.random() < .88 and abs(x) < GROUND_BOX[2] and y > GROUND_BOX[1] - 30:
            name = f'back{rnd.randrange(7)}' if 195 < angle % 360 < 345 else f'fan{rnd.randrange(14)}'
            picture.crowd.stamp(name, x + rnd.uniform(-3, 3), y + rnd.uniform(-3, 3))


def seated(bowl, start, end, row):
    """Places side by side on a row, so far apart that every face shows."""
    angle, last = start, (9999, 9999)
    while angle < end:
        x, y = bowl.place(angle, row + .12)
        if math.hypot((x - last[0]) / 50, (y - last[1]) / 44) >= 1:
            last = x, y
            yield x, y, angle
        angle += .15


def dugouts(picture, rail):
    """Fielders on their way to the bench disappear in the dark between the rail and the roof."""
    start, end, near = DUGOUT
    for side, roof in ((1, '#2353AC'), (-1, '#B3303A')):
        def part(colour, low, high, inset=10):
            corners = (start + inset, low), (end - inset, low), (end - inset, high), (start + inset, high)
            picture.fill(colour, flat([beside_line(*corner, side) for corner in corners]))

        part(INK, near, 640, 0)
        part('#101B33', near + 14, 540)
        part('#8A5A33', 492, 512, 20)
        for along in range(start + 70, end - 30, 95):
            picture.stamp('teammate', *flat([beside_line(along, 500, side)])[0])
        part(roof, 540, 634, 4)
        part(mix(roof, WHITE, .25), 540, 566, 4)
        part(GOLD, 604, 612, 4)
        part(rail, near + 2, near + 12, 0)
