"""What lies beyond the outfield."""
import itertools
import math

from .field import stand
from .palette import INK, SKY, WHITE, mix
from .stadiums import GROUND_BOX


class Site:
    """The land behind the outfield wall, laid out in rows that follow it like the seats."""

    def __init__(self, picture, park, bowl, rnd):
        self.picture, self.park, self.bowl, self.rnd = picture, park, bowl, rnd

    def strip(self, colour, low, high, first=-45, last=45):
        self.picture.fill(colour, self.bowl.band(self.bowl.angle(last), self.bowl.angle(first), low, high))

    def put(self, name, bearing, row, size=1):
        self.picture.stamp(name, *self.bowl.place(self.bowl.angle(bearing), row), size)

    def scatter(self, names, across, rows, first=-45):
        """About so many degrees from one to the next, from far to near, wherever there are no seats."""
        for row in reversed(rows):
            bearing = first + self.rnd.random() * 4
            while bearing < 45:
                seats = max((deep for start, end, deep in self.park.stands if start - 1 < bearing < end + 1), default=0)
                x, y = self.bowl.place(self.bowl.angle(bearing), row + self.rnd.uniform(-.5, .5))
                if row > seats and abs(x) < 2700 and y < 3130:
                    self.picture.stamp(self.rnd.choice(names), x, y, self.rnd.uniform(.85, 1.1))
                bearing += across * self.rnd.uniform(.8, 1.25)

    def sky(self, hills):
        left, _, right, top = GROUND_BOX
        self.picture.fill('#16234A', [(left, 3150), (right, 3150), (right, top), (left, top)])
        self.picture.fill(hills, [(left, 3140), *((x, 3230 + 50 * math.sin(x / 420) + 28 * math.sin(x / 170))
                                                  for x in range(left, right + 1, 100)), (right, 3140)])
        stars = [(self.rnd.uniform(left, right), self.rnd.uniform(3310, top - 20), self.rnd.choice((5, 7, 10)))
                 for _ in range(40)]
        self.picture.fill('#9DB2E6', *([(x - r, y), (x, y + r), (x + r, y), (x, y - r)] for x, y, r in stars))

    def streets(self, rows, colour, houses, trees):
        for row in rows:
            self.strip(colour, row, row + .9)
            self.scatter(trees, 4.5, range(row + 3, row + 4))
            self.scatter(houses, 7, range(row + 1, row + 2))


def village(site):
    site.sky('#1A3442')
    site.strip('#1F3D3F', 0, 16)
    site.strip('#27504A', 0, 3.8)
    site.streets((12, 8, 4), '#2B3D5C', ('cottage', 'house', 'terrace'), ('lime', 'tree', 'pine'))
    site.scatter(('tree', 'lime', 'lamp', 'pine'), 4, range(2, 4), 24)
    site.put('clock_tower', -15, 5, 1.3)


def beach(site):
    site.sky('#1A2F5E')
    site.scatter(('glint',), 7, range(4, 15))
    site.scatter(('boat', 'boat', 'glint'), 12, range(6, 15, 4))
    for colour, rows in (('#2A76A8', 3.6), ('#A9D3E6', 2.9), ('#CDB684', 2.7)):
        site.strip(colour, 0, rows, -12)
    site.scatter(('red_parasol', 'blue_parasol', 'palm', 'red_parasol'), 4.5, range(1, 3), 7)
    site.put('lighthouse', -13, 4.6, 1.1)


def mills(site):
    site.sky('#1F2A48')
    site.streets((10, 6), '#2B3654', ('terrace', 'terrace', 'house', 'cottage'), ('lime', 'tree'))
    site.put('water_tower', -13, 3.4, 1.1)
    for bearing in (-38, -30, -21, -12):
        site.put('chimney', bearing + 3, 2.6, .8)
        site.put('mill', bearing, .2)


def dome(site):
    """A second deck above a band of lights, and the beams of the roof."""
    park, bowl = site.park, site.bowl
    beams = mix(park.seats, INK, .45)
    site.strip(INK, 4.3, 5.7)
    site.strip(park.paint[0], 4.4, 5.6)
    for bearing, colour in zip(range(-44, 44, 2), itertools.cycle((park.rail, SKY, WHITE))):
        site.strip(colour, 4.75, 5.25, bearing, bearing + 1.1)
    stand(site.picture, bowl, bowl.markers[-1], bowl.markers[0], range(6, 10), park.seats, site.rnd)
    for row in (13, 16):
        site.strip(beams, row, row + .3)
    for bearing in range(-44, 44, 4):
        site.strip(beams, 11, 24, bearing, bearing + .4)
        site.put('roof_lamp', bearing + 2.2, 11)


def harbour(site):
    site.sky('#1A2F5E')
    site.scatter(('glint',), 7, range(3, 15))
    site.strip('#3C4C6E', 0, 2, -12)
    site.strip('#5A6C90', 1.8, 2, -12)
    for bearing in (36, 17, -5):
        site.put('ship', bearing, 4, 1.1)
    for bearing in (40, 28, 11, -9):
        site.put('crane', bearing, 1)
    site.scatter(('lamp',), 5, range(1, 2), -8)


def city(site):
    site.sky('#1F2A48')
    site.scatter(('spire', 'office', 'block'), 4.5, range(10, 15, 3))
    site.strip('#2E3A5A', 7, 8)
    site.scatter(('office', 'block', 'neon_star', 'neon_note', 'neon_bolt'), 4.5, range(6, 7))
    site.scatter(('block', 'lime', 'lime'), 3.5, range(4, 5))
    site.strip('#2E3A5A', 0, 1.5, -12, 12)
    site.scatter(('lamp', 'lime'), 3, range(1, 2))


def bay(site):
    site.sky('#1A2F5E')
    site.scatter(('glint',), 7, range(3, 15))
    site.scatter(('boat', 'glint', 'glint'), 9, range(8, 15, 3))
    site.put('bridge', 0, 3)
    site.strip('#4A3A5A', 0, 1.3)
    site.scatter(('lamp', 'lime'), 2.5, range(1, 2))
    site.put('ferris_wheel', 22, 6.4, 1.2)


BEYOND = {'village': village, 'beach': beach, 'mills': mills, 'dome': dome,
          'harbour': harbour, 'city': city, 'bay': bay}
