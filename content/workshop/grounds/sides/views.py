"""What each open stadium looks out on, down its left and its right line. Both are drawn as the left one lies."""
import math
import random

from ..palette import GOLD, WHITE
from . import props
from .rim import HORIZON
from .sketch import BULB, Shining, box, polygon

LEFT, RIGHT, BASE = -860, 460, 150
RED, ORANGE, YELLOW, GREEN = '#E0532F', '#EE8A35', '#EDB43C', '#58A254'


def hills(sketch, colour, level, height, seed):
    ridge = [(x, level - height * (math.sin(x / 170 + seed) + .5 * math.sin(x / 83 + 2 * seed)))
             for x in range(LEFT, RIGHT + 1, 20)]
    sketch.fill(colour, polygon([(LEFT, BASE), *ridge, (RIGHT, BASE)]))


def sea(sketch, level):
    rnd = random.Random(level)
    for colour, down in (('#2A86CE', 0), ('#2F9BDB', 26), ('#45B8DE', 76)):
        sketch.fill(colour, box(LEFT, -BASE, RIGHT - LEFT, BASE - level - down))
    glints = (f'M{rnd.randrange(LEFT, RIGHT)} {rnd.randrange(level + 8, BASE)}h{rnd.randrange(10, 36)}' for _ in range(90))
    sketch.line('#CDEFFF', 2, ''.join(glints), .6)


def haze(sketch, colour, low, high, seed):
    """A town far away."""
    rnd = random.Random(seed)
    sketch.fill(colour, ''.join(box(x, -BASE, rnd.randrange(44, 70), rnd.randrange(low, high)) for x in range(LEFT, RIGHT, 52)))


def row(sketch, prop, y, size, *things):
    for x, *more in things:
        sketch.put(prop, x, y, size, *more)


def village(sketch, is_left):
    hills(sketch, '#A9C6D8', -70, 34, 1 + is_left)
    hills(sketch, '#8DBF86', -20, 26, 4 + is_left)
    if is_left:
        sketch.put(props.windmill, 170, 10, .95)
    else:
        sketch.put(props.balloon, 250, -220, .8, '#3E9CF4')
        sketch.put(props.balloon, -180, -300, .55, '#E45544')
    hills(sketch, '#6FAE5C', 34, 14, 2)
    row(sketch, props.fir, 60, .8, (-400,), (-340,), (400,), (446,))
    if is_left:
        sketch.put(props.barn, -190, 66, .95)
        row(sketch, props.maple, 72, 1, (-310, ORANGE), (0, RED), (74, YELLOW), (270, GREEN), (350, RED))
    else:
        sketch.put(props.chapel, -70, 84, 1)
        row(sketch, props.house, 108, 1, (-290, '#C7D8F5', '#44598F'), (-170, '#F3E7C6', '#B5483F'))
        sketch.put(props.house, 290, 50, .9, '#F6D2B8', '#7A4A4A')
        row(sketch, props.maple, 70, 1, (190, RED), (380, YELLOW))
        row(sketch, props.maple, 130, .85, (-370, RED), (-228, YELLOW), (-20, GREEN), (96, ORANGE))
    row(sketch, props.floodlight, 110, 1, (-270 if is_left else 130, 300, '#8A6A4E'))


def beach(sketch, is_left):
    hills(sketch, '#9CC4D4', -40 if is_left else -20, 22, 3)
    sea(sketch, -62 if is_left else -40)
    sketch.put(props.gulls, 60, -230)
    if is_left:
        sketch.put(props.pier, 110, -22, 1.05)
        row(sketch, props.sailboat, -44, .75, (370, GOLD))
        row(sketch, props.palm, 110, 1.45, (-330, 36))
    else:
        row(sketch, props.sailboat, -14, .7, (-130, '#E2603C'), (190, GOLD))
        hills(sketch, WHITE, 38, 7, 1)
        hills(sketch, '#F2DFA8', 45, 7, 1)
        row(sketch, props.beach_hut, 100, .9, (-250, '#E2603C'), (-188, '#2BB4C0'), (-126, GOLD), (-64, '#2F86F0'))
        row(sketch, props.parasol, 102, .9, (70, '#E2603C'), (150, '#2F86F0'), (330, GOLD))
        sketch.put(props.palm, -330, 120, 1.35, 30)
        sketch.put(props.palm, 10, 120, 1.1, -26)
        sketch.put(props.palm, 250, 120, 1.3, -34)
        sketch.put(props.palm, 280, 120, .9, 40)
    row(sketch, props.floodlight, 110, 1, (-190 if is_left else 410, 330, '#DCE4F5'))


def mills(sketch, is_left):
    haze(sketch, '#A9B6D6', 190, 300, is_left)
    if is_left:
        row(sketch, props.chimney, 110, 1, (-150, 400), (-70, 330))
        sketch.put(props.viaduct, 60, 110, 1, 7)
        sketch.put(props.mill, -130, 110, 1, 6, 3, '#C27050')
        sketch.put(props.mill, -460, 110, 1, 8, 4)
    else:
        sketch.put(props.gas_holder, -130, 80, 1.05)
        row(sketch, props.chimney, 110, 1, (250, 390))
        sketch.put(props.mill, 110, 80, .9, 10, 4)
    row(sketch, props.floodlight, 110, 1, (330 if is_left else 50, 330))


def harbour(sketch, is_left):
    sea(sketch, -110 if is_left else -30)
    sketch.put(props.gulls, 240, -300)
    if is_left:
        sketch.fill('#8E93AE', f'M{LEFT} {BASE}V-250H-120L20-226L60-170L110-150L150-60V{BASE}z')
        sketch.fill('#747A9C', f'M-30-230L20-226L60-170L110-150L150-60V{BASE}H40L30-130z')
        sketch.fill('#6FAE5C', f'M{LEFT}-120V-270Q-300-290-120-262Q0-250 28-222Q-60-206-110-170Q-200-130-300-120z')
        row(sketch, props.house, -246, .62, (-300, WHITE, '#D9503F'), (-110, '#FBE3A0', '#44598F'))
        row(sketch, props.house, -186, .7, (-370, '#BFE0F0', '#44598F'), (-210, '#F6C4B0', '#B5483F'))
        row(sketch, props.sailboat, -104, .7, (250, '#E2603C'), (380, GOLD))
    else:
        hills(sketch, '#A9BBD6', -34, 8, 2)
        sea(sketch, -26)
        sketch.put(props.freighter, 10, 36, 1.05)
        sketch.fill('#A9B1C2', box(LEFT, -BASE, RIGHT - LEFT, BASE - HORIZON - 14))
        row(sketch, props.crane, 96, 1.1, (-170, '#EE8A35'), (330, '#3E78C8'))
        sketch.put(props.containers, -420, 110, 1, 5, 1)
        sketch.put(props.containers, 150, 104, .9, 7, 2)
    row(sketch, props.floodlight, 110, 1, (120, 400) if is_left else (-390, 330))


def city(sketch, is_left):
    rnd = random.Random(7 + is_left)
    haze(sketch, '#A9BFE4', 330, 500, is_left)
    signs = ['star', 'bolt'] if is_left else ['note', 'crown']
    for turn, x in enumerate(range(-520, RIGHT + 40, 92)):
        crown = ('flat', 'spire', 'flat', 'steps')[(turn + 2 * is_left) % 4]
        high = rnd.randrange(290, 340) if crown == 'flat' else rnd.randrange(340, 440)
        paint = rnd.choice(('#D9CDB4', '#8FA3CF', '#C79A8A', '#B4BED8'))
        sketch.put(props.high_rise, x, 110, 1, rnd.randrange(70, 90), high, paint, crown)
        if turn in (4, 8):
            sketch.put(props.neon, x, 104 - high, 1, signs.pop())
    if not is_left:
        sketch.put(props.airship, 150, -520, .8)


def bay(sketch, is_left):
    if sketch.time == 'night':
        for x, lean in ((-240, -130), (40, 90), (300, -60)):
            for reach in (330, 440, 540, 630):
                beam = [(x, 0), (x + (lean - 44) * reach / 630, -reach), (x + (lean + 44) * reach / 630, -reach)]
                sketch.fill(Shining(BULB), polygon(beam), .035)
    sketch.put(props.storm_cloud, -260 if is_left else 260, -450, .95)
    sketch.put(props.storm_cloud, 330 if is_left else -330, -340, .6)
    sea(sketch, -10)
    if is_left:
        sketch.put(props.bridge_tower, 90, 30, 1.05)
    else:
        sketch.put(props.ferris_wheel, -20, 30, 1.05)
    sketch.put(props.sailboat, 390, 40, .7, GOLD)


VIEWS = {'village': village, 'beach': beach, 'mills': mills, 'harbour': harbour, 'city': city, 'bay': bay}
