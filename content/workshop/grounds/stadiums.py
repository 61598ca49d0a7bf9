"""The eight stadiums: the same numbers as in the stadium table, and how each of them looks."""
from dataclasses import dataclass

from .palette import CREAM, GOLD, NAVY, ORANGE, PINK, RED, SKY, TEAL, WHITE

FLAT = 0.6                      # how much the ground is shortened towards centre field
FOOT = 9.6                      # units in a foot
FIRST, SECOND, THIRD = (610, 366), (0, 732), (-610, 366)
MOUND = (0, 348)
INFIELD_EDGE = 893              # here the clay ends on the way to centre field
BEARINGS = (-45, -35, -26, -17, -8, 0, 8, 17, 26, 35, 45)      # of the eleven fence markers
DUGOUT = (470, 1160, 424)       # start and end along the foul line, distance from it; the bench (900, 150) is inside
PANELS = 3                      # wall panels between two fence markers
GROUND_BOX = (-2600, -960, 2600, 3440)                          # left, bottom, right, top of the pictures
WALL_BOX = (-2340, 1200, 2340, 2560)


@dataclass
class Stadium:
    look: str                   # one of LOOKS
    feet: tuple                 # to the left pole, centre field and the right pole
    fence: int                  # height of the outfield wall in feet
    foul: int                   # foul territory: 25 narrow, 85 wide
    mowing: str                 # lines, squares, diamonds, rings or rays
    track: str                  # colour of the warning track
    wall: str                   # one of WALLS
    paint: tuple                # colours of the wall panels, in turn
    rail: str                   # colour of the wall's top
    boards: dict                # advertising: sign by wall panel, from 0 at the left pole to 29 at the right
    prints: tuple               # colours of board and sign, in turn
    stands: tuple               # outfield stands: first bearing, last bearing, rows
    seats: str                  # colour of all seats
    beyond: str                 # one of BEYOND


STADIUMS = {
    1: Stadium('town', (305, 380, 305), fence=8, foul=25, mowing='lines', track='#C08350',
               wall='planks', paint=('#2F7D46',), rail='#F6E7BF',
               boards={5: 'leaf', 7: 'ball', 9: 'sun', 10: 'sun', 12: 'star', 17: 'drop', 20: 'bolt', 22: 'ball'},
               prints=((CREAM, '#2F7D46'), (CREAM, '#C8473F'), (NAVY, GOLD), (NAVY, GOLD), (RED, CREAM)),
               stands=((-45, -9, 4), (9, 24, 3)), seats='#35506E', beyond='village'),
    2: Stadium('seaside', (315, 390, 315), fence=8, foul=35, mowing='squares', track='#DDBB80',
               wall='pads', paint=('#1E9AA0',), rail=WHITE,
               boards={6: 'sun', 8: 'fish', 10: 'wave', 13: 'star', 17: 'ball', 19: 'wave', 21: 'sun', 24: 'fish'},
               prints=((ORANGE, CREAM), (WHITE, '#1B7C86'), ('#1B5FA8', '#CDEBF7'), (WHITE, '#E2603C')),
               stands=((-45, -9, 4),), seats='#2B6C8C', beyond='beach'),
    3: Stadium('town', (325, 396, 330), fence=9, foul=45, mowing='rings', track='#9A6A4A',
               wall='bricks', paint=('#A9573F',), rail='#E6D6B4',
               boards={6: 'gear', 9: 'bolt', 11: 'ball', 17: 'gear', 20: 'star', 23: 'drop'},
               prints=((CREAM, '#7E3A2C'), ('#27334F', GOLD)),
               stands=((9, 45, 4),), seats='#4A4F6A', beyond='mills'),
    4: Stadium('dome', (330, 400, 330), fence=10, foul=55, mowing='rings', track='#2F74D8',
               wall='pads', paint=('#2A4C9E',), rail=GOLD,
               boards={4: 'star', 8: 'bolt', 10: 'ball', 13: 'diamond', 16: 'diamond', 19: 'ball', 21: 'bolt',
                       25: 'star'},
               prints=((GOLD, '#8A4A00'), ('#E23C2E', CREAM), (WHITE, '#2459B4'), (SKY, '#0C2F66')),
               stands=((-45, -7, 4), (7, 45, 4)), seats='#2F4E9C', beyond='dome'),
    5: Stadium('seaside', (310, 405, 340), fence=12, foul=65, mowing='diamonds', track='#8794A8',
               wall='ribs', paint=('#D9652F', '#1F7F86', '#27407A', '#E0A63A'), rail=WHITE,
               boards={7: 'anchor', 11: 'wave', 18: 'anchor', 22: 'star'},
               prints=((WHITE, NAVY), (WHITE, '#1F7F86')),
               stands=((-45, -10, 4),), seats='#34527C', beyond='harbour'),
    6: Stadium('dome', (335, 402, 335), fence=10, foul=50, mowing='rays', track='#7B4FD0',
               wall='pads', paint=('#4B2A92',), rail=PINK,
               boards={5: 'crown', 8: 'star', 11: 'bolt', 13: 'note', 16: 'note', 18: 'bolt', 21: 'star', 24: 'crown'},
               prints=((PINK, '#4A1250'), (TEAL, '#0B3A5C'), (WHITE, '#7226B8'), (GOLD, '#6B2E00')),
               stands=((-45, -7, 4), (7, 45, 4)), seats='#4A348E', beyond='dome'),
    7: Stadium('town', (320, 410, 345), fence=14, foul=82, mowing='squares', track='#B4533F',
               wall='pads', paint=('#2C3347',), rail='#FFD23F',
               boards={5: 'crown', 8: 'bolt', 9: 'bolt', 12: 'note', 17: 'star', 20: 'diamond', 21: 'diamond',
                       24: 'ball'},
               prints=(('#FFD23F', '#2C3347'), ('#E23C2E', WHITE), ('#E23C2E', WHITE), (TEAL, '#0B2F46')),
               stands=((-45, -9, 3), (9, 45, 3)), seats='#3A4468', beyond='city'),
    8: Stadium('seaside', (340, 415, 340), fence=12, foul=85, mowing='rays', track='#D6AE6A',
               wall='pads', paint=('#A3202F',), rail='#FFE08A',
               boards={5: 'crown', 8: 'fish', 10: 'ball', 13: 'wave', 16: 'wave', 19: 'ball', 21: 'fish', 24: 'crown'},
               prints=((CREAM, '#A3202F'), (NAVY, SKY)),
               stands=((-45, -15, 5), (15, 45, 5)), seats='#8A3446', beyond='bay'),
}


@dataclass
class Look:
    grass: tuple                # light and dark stripes
    edge: str                   # line between grass and clay
    clay: str
    worn: str                   # clay where feet have been
    land: str                   # around the stadium


LOOKS = {
    'town': Look(('#69B84A', '#5AA63E'), '#3F8A34', '#C98B54', '#A96F3E', '#1D2E48'),
    'seaside': Look(('#6FBF4E', '#5FAE42'), '#43903A', '#D0955C', '#B37945', '#1B4E90'),
    'dome': Look(('#5DB656', '#4EA64B'), '#2F7F3C', '#C98554', '#A96A3E', '#141D42'),
}
