"""What stands beyond the walls. Each stands on 0 0."""
import math
import random

from ..palette import CREAM, GOLD, INK, PINK, SKY, TEAL, WHITE, mix
from ..wall import SIGNS
from .sketch import BULB, Shining, box, polygon, polyline

CARGO = '#D9652F', '#238189', '#DEA740', '#4165BA', '#B24440'


def shade(colour, share=.2):
    return mix(colour, '#2A2F66', share)


def windows(sketch, left, up, columns, rows, step, pane, off='#6F9BD0', share=.7):
    """After the day a share of them is lit."""
    rnd, panes = random.Random(left * rows + columns), {True: '', False: ''}
    for row in range(rows):
        for column in range(columns):
            panes[rnd.random() < share] += box(left + column * step[0], up + row * step[1], *pane)
    sketch.fill(off, panes[False])
    sketch.fill(sketch.lamp(off), panes[True])


def flag(sketch, colour):
    sketch.line(WHITE, 2.2, 'M0 0V-42')
    sketch.fill(colour, 'M1-42q12 1 28 9q-14 3-28 8z')


def floodlight(sketch, high, steel='#56608A'):
    lattice = [((-1) ** i * (11 - 5 * i * 16 / high), -i * 16) for i in range(high // 16)]
    sketch.line(steel, 3, f'M-11 0L-6 {-high}M11 0L6 {-high}')
    sketch.line(steel, 1.8, polyline(lattice))
    sketch.glow(0, -high - 18, 120)
    sketch.line('#2B3B70', 8, box(-32, high, 64, 36))
    sketch.fill('#2B3B70', box(-32, high, 64, 36))
    sketch.discs(sketch.lamp('#C7D8F5', BULB), 6.5, *((x, -high - y) for x in (-24, -8, 8, 24) for y in (9, 27)))


def crystals(sketch, turn):
    rnd = random.Random(turn)
    for x, lean in ((-22, -.35), (22, .35), (0, rnd.uniform(-.12, .12))):
        high, wide = rnd.uniform(34, 56) * (1 if x else 1.3 + turn % 3 * .35), rnd.uniform(9, 14)
        tip, neck = (x + lean * high, -high), x + lean * high * .72
        sketch.fill('#7CB8F5', polygon([(x - wide * .7, 0), (neck - wide, -high * .72), tip, (neck + wide, -high * .72), (x + wide * .7, 0)]))
        sketch.fill('#DDF6FF', polygon([(x - wide * .7, 0), (neck - wide, -high * .72), tip, (x, 0)]))


def maple(sketch, leaf):
    crown = (-34, -62), (34, -60), (-16, -96), (20, -92), (0, -62)
    sketch.line('#725648', 9, 'M0 0V-50')
    sketch.discs(shade(leaf), 32, *((x + 2, y + 6) for x, y in crown))
    sketch.discs(leaf, 28, *((x - 2, y - 2) for x, y in crown))
    sketch.discs(mix(leaf, '#FFE9A8', .3), 7, (-30, -104), (-48, -70), (6, -108), (-12, -76), (26, -72))


def fir(sketch):
    sketch.fill('#1F5A40', 'M0-170L26-116H16L42-62H28L54 0H-54L-28-62H-42L-16-116H-26z')
    sketch.fill('#2D7350', 'M0-170V0H-54L-28-62H-42L-16-116H-26z')


def house(sketch, paint, roof):
    sketch.fill(shade(roof), box(20, 84, 12, 32))
    sketch.fill(paint, 'M-42 0V-70L0-108L42-70V0z')
    sketch.fill(shade(paint, .14), box(24, 0, 18, 72))
    sketch.line(roof, 10, 'M-50-66L0-111L50-66')
    windows(sketch, -28, 36, 3, 1, (21, 0), (13, 19))
    sketch.discs(sketch.lamp('#6F9BD0'), 6, (0, -80))


def barn(sketch):
    sketch.fill('#C9D3E2', 'M78 0V-170a30 30 0 0 1 60 0V0z')
    sketch.fill('#A4B1CC', 'M118 0V-198a30 30 0 0 1 20 28V0z')
    sketch.line('#8A98B8', 2, ''.join(f'M78 {-up}h60' for up in range(40, 180, 26)))
    sketch.fill('#C8473F', 'M-80 0V-100L-52-156L0-184L52-156L80-100V0z')
    sketch.line('#A93A3A', 2, ''.join(f'M{x} 0V{-100 - (80 - abs(x)) * .8:.0f}' for x in range(-64, 80, 16)))
    sketch.line(CREAM, 9, 'M-86-94L-54-158L0-187L54-158L86-94')
    sketch.fill(sketch.lamp('#7E2C30'), box(-16, 112, 32, 34))
    sketch.line(CREAM, 4, box(-16, 112, 32, 34) + 'M-36 0V-92H36V0M-36-92L36-20M36-92L-36-20')


def windmill(sketch):
    sketch.fill(CREAM, 'M-44 0L-26-190H26L44 0z')
    sketch.fill(shade(CREAM, .16), 'M18 0L10-190H26L44 0z')
    sketch.fill('#B5483F', 'M-33-188q4-46 33-52q29 6 33 52z')
    windows(sketch, -7, 60, 1, 2, (0, 52), (14, 22), share=1)
    for turn in range(4):
        sin, cos = math.sin(.5 + turn * math.pi / 2), math.cos(.5 + turn * math.pi / 2)

        def on(out, aside):
            return out * cos - aside * sin, -204 + out * sin + aside * cos

        sketch.fill('#FBF8EC', polygon([on(26, 0), on(132, 0), on(132, 30), on(26, 20)]))
        sketch.line('#9A6E48', 1.6, ''.join(polyline([on(out, 0), on(out, 18 + out / 11)]) for out in range(26, 133, 15)))
        sketch.line('#725648', 4.5, polyline([on(0, 0), on(136, 0)]))
    sketch.discs(GOLD, 7, (0, -204))


def chapel(sketch):
    sketch.fill('#F4F1E6', box(-20, 0, 150, 96))
    sketch.fill('#5A76A8', 'M-20-94L-10-140H116L140-94z')
    windows(sketch, 34, 40, 3, 1, (32, 0), (14, 38), share=1)
    sketch.fill('#FBF8EC', box(-30, 0, 52, 200))
    sketch.fill('#DCD9D6', box(8, 0, 14, 200))
    sketch.fill('#5A76A8', 'M-38-198L-4-300L30-198z')
    sketch.fill('#47608F', 'M4-198L-4-300L30-198z')
    sketch.fill(sketch.lamp('#47608F'), 'M-15-150v-22a11 11 0 0 1 22 0v22z')
    sketch.line(GOLD, 3, 'M-4-300v-22M-16-314h24l-6-5')


def balloon(sketch, colour):
    sketch.line('#725648', 1.4, 'M-9-22L-6-6M9-22L6-6')
    sketch.fill('#9A6E48', box(-7, -3, 14, 10))
    sketch.fill(colour, 'M-9-20C-52-58-30-96 0-96S52-58 9-20z')
    sketch.fill(CREAM, 'M-4-20C-22-60-14-96 0-96S22-60 4-20z')


def gulls(sketch):
    if sketch.time != 'night':
        sketch.line(WHITE, 2.2, 'M0 0q7-8 13 0q6-8 13 0M44-22q5-6 10 0q5-6 10 0M-34-30q5-6 10 0q5-6 10 0')


def palm(sketch, lean):
    sketch.line('#A9773F', 11, f'M0 0Q{lean * .2:g}-110 {lean}-200')
    sketch.line('#7F5632', 2, ''.join(f'M{lean * (up / 200) ** 1.8 - 4:.0f} {-up}h8' for up in range(20, 190, 18)))
    with sketch.at(lean, -200):
        for turn, (x, y) in enumerate(((-84, 34), (84, 38), (-88, -8), (90, -4), (-52, -48), (50, -50), (2, -64))):
            sketch.fill(('#2F8F63', '#45AD68')[turn // 2 % 2], f'M0 0Q{x * .5 - 8:g} {y * .5 - 42:g} {x} {y}Q{x * .5 + 8:g} {y * .5 - 8:g} 0 6z')
        sketch.discs('#7F5632', 6, (-6, 9), (7, 10))


def parasol(sketch, colour):
    sketch.line(WHITE, 2.4, 'M0 0V-36')
    sketch.fill(colour, 'M-30-32a30 26 0 0 1 60 0z')
    sketch.fill(WHITE, 'M-11-32q0-20 11-26q11 6 11 26z')


def beach_hut(sketch, colour):
    sketch.fill(WHITE, 'M-26 0V-50L0-70L26-50V0z')
    sketch.fill(colour, ''.join(box(x, 0, 7, 52) for x in (-26, -11, 4, 19)))
    sketch.fill(sketch.lamp(shade(colour, .45)), box(-9, 0, 18, 36))
    sketch.line(shade(colour, .1), 7, 'M-30-48L0-72L30-48')


def sailboat(sketch, colour):
    sketch.fill(WHITE, 'M2-10V-84Q30-50 36-10z')
    sketch.fill(colour, 'M-3-10V-70L-28-10z')
    sketch.fill('#2B3B70', 'M-34-7H40L28 5H-24z')


def pier(sketch):
    """With a merry-go-round at its head."""
    sketch.line('#725648', 4, ''.join(f'M{x} 0V-34l40 30' for x in range(-420, 110, 40)) + 'M140 0V-34')
    sketch.fill('#C79A62', box(-430, 32, 580, 8))
    sketch.line(WHITE, 1.8, 'M-430-52H148' + ''.join(f'M{x}-40v-12' for x in range(-430, 150, 17)))
    sketch.line(WHITE, 2.2, ''.join(f'M{x}-40v-44' for x in range(-380, -40, 80)))
    sketch.discs(sketch.lamp(WHITE, BULB), 5, *((x, -86) for x in range(-380, -40, 80)))
    sketch.glow(60, -80, 110)
    sketch.fill(sketch.lamp('#F6D9A0'), box(8, 40, 104, 52))
    sketch.line('#E2603C', 4, ''.join(f'M{x}-42v-50' for x in range(8, 113, 26)))
    sketch.fill(WHITE, 'M-6-90L60-150L126-90z')
    sketch.fill('#E2603C', 'M-6-90L60-150L20-90zM47-90L60-150L73-90zM100-90L60-150L126-90z')
    sketch.put(flag, 60, -148, .7, GOLD)


def chimney(sketch, high):
    for puff in range(7):
        sketch.discs('#F1F3FA', 12 + puff * 4, (puff * (8 + puff * 2.4), -high - 14 - puff * 17 + puff ** 2), opacity=round(.8 - puff * .1, 1))
    sketch.fill('#A9573F', f'M-19 0L-12 {-high}H12L19 0z')
    sketch.fill('#8B4B3D', f'M7 0L4 {-high}H12L19 0z')
    sketch.fill('#E6D6B4', box(-14, high - 40, 28, 7) + box(-14, high - 58, 28, 7))
    sketch.fill('#5E3230', box(-16, high - 6, 32, 10))


def mill(sketch, columns, floors, brick='#B4624A'):
    wide, high = columns * 36 + 14, floors * 46 + 14
    teeth = range(0, wide - 40, 54)
    sketch.fill('#4A3A50', ''.join(f'M{x} {1 - high}v-36l{min(54, wide - x)} 36z' for x in teeth))
    sketch.fill(sketch.lamp('#A9CBEE'), ''.join(f'M{x + 4} {-high - 2}v-25l9 6v19z' for x in teeth))
    sketch.fill(brick, box(0, 0, wide, high))
    sketch.fill(shade(brick), box(wide - 9, 0, 9, high))
    sketch.fill('#E6D6B4', ''.join(box(0, 10 + floor * 46, wide, 3) for floor in range(1, floors + 1)))
    sketch.fill(shade(brick, .4), ''.join(box(13 + c * 36, 18 + f * 46, 22, 31) for c in range(columns) for f in range(floors)))
    for left in (15, 25):
        windows(sketch, left, 20, columns, floors, (36, 46), (8, 27), '#8FB0D8', .8)


def viaduct(sketch, arches):
    """With a goods train."""
    sketch.fill('#96584A', f'M0 0V-130H{arches * 70}V0' + 'h-10v-78a25 25 0 0 0-50 0v78h-10' * arches + 'z')
    sketch.fill('#E6D6B4', box(0, 126, arches * 70, 6))
    for turn, x in enumerate(range(20, arches * 70 - 120, 58)):
        sketch.fill(CARGO[turn % 5], box(x, 139, 53, 26))
    front = x + 58
    sketch.fill('#2F6A58', f'M{front}-139v-42h28v16h30v-16h10v16h6v26z')
    sketch.fill(sketch.lamp('#A9CBEE'), box(front + 7, 163, 14, 12))
    sketch.discs('#2B2F4E', 5, *((x, -137) for x in range(32, front + 70, 29)))
    sketch.discs('#F1F3FA', 11, (front + 58, -196), (front + 42, -208), (front + 22, -214), opacity=.7)


def gas_holder(sketch):
    sketch.fill('#7F93B4', 'M-104 0V-230Q0-262 104-230V0z')
    sketch.fill('#687CA2', 'M56 0V-242Q84-238 104-230V0z')
    uprights = -112, -70, 0, 70, 112
    sketch.line('#3D4564', 4, ''.join(f'M{x} 0V-304' for x in uprights) + 'M-112-300H112M-112-240H112M-112-180H112')
    sketch.line('#3D4564', 1.6, ''.join(f'M{a} {-up}L{b} {60 - up}M{b} {-up}L{a} {60 - up}'
                                        for a, b in zip(uprights, uprights[1:]) for up in (300, 240)))


def containers(sketch, columns, seed):
    rnd = random.Random(seed)
    for column in range(columns):
        for level in range(rnd.randint(1, 3)):
            paint = rnd.choice(CARGO)
            sketch.fill(paint, box(column * 56, level * 23, 54, 22))
            sketch.line(shade(paint, .3), 1.6, ''.join(f'M{column * 56 + x} {-level * 23 - 4}v-14' for x in range(7, 52, 8)))


def freighter(sketch):
    sketch.put(containers, -170, -44, .85, 6, 4)
    sketch.fill(WHITE, box(126, 44, 62, 92) + box(116, 118, 82, 20))
    sketch.fill('#D9652F', box(150, 138, 22, 30))
    windows(sketch, 122, 124, 6, 1, (12, 0), (9, 8), '#2B3B70', 1)
    windows(sketch, 136, 62, 3, 3, (16, 18), (8, 8), '#2B3B70')
    sketch.fill('#2A3F73', 'M-236-62L-196 0H204L214-46H-170z')
    sketch.fill('#B24440', 'M-204-12L-196 0H204L207-12z')


def crane(sketch, paint):
    sketch.line(paint, 8, 'M-44 0L-34-250M44 0L34-250M-42-80H42M-38-170H38M-190-250H96M0-250V-334')
    sketch.line(paint, 3, 'M-42-80L38-170L-34-250M0-334L-180-252M0-334L-90-252M0-334L92-252')
    sketch.line('#3D4564', 1.6, 'M-142-246V-176M-118-246V-176')
    sketch.fill('#238189', box(-158, 154, 56, 23))
    sketch.fill(WHITE, box(44, 254, 48, 26) + box(-76, 222, 30, 24))
    sketch.fill(sketch.lamp('#2B3B70'), box(-72, 230, 16, 12))
    sketch.discs(sketch.lamp('#B24440', '#FF6A5A'), 4, (0, -340))


def high_rise(sketch, wide, high, paint, crown):
    half = wide // 2
    tops = {
        'spire': f'M{8 - half} {1 - high}v-22h{half - 22}L0 {-high - 96}L14 {-high - 21}H{half - 8}v22z',
        'steps': box(9 - half, high - 1, wide - 18, 24) + box(20 - half, high, wide - 40, 46) + box(-1.5, high, 3, 84),
        'flat': box(-half - 3, high - 1, wide + 6, 7) + box(10 - half, high, 20, 20),
    }
    sketch.fill('#51A997' if crown == 'spire' else shade(paint, .12), tops[crown])
    sketch.fill(paint, box(-half, 0, wide, high))
    sketch.fill(shade(paint), box(half - 12, 0, 12, high))
    windows(sketch, 8 - half, high % 22 + 132, (wide - 18) // 14, (high - 140) // 22, (14, 22), (7, 13), shade(paint, .34), .45)


def neon(sketch, sign):
    colour, frame = {'star': (TEAL, PINK), 'note': (GOLD, TEAL), 'bolt': (PINK, GOLD), 'crown': (GOLD, PINK)}[sign]
    sketch.line('#3D4564', 3, 'M-20 0v-16M20 0v-16')
    sketch.fill('#2A1B4E', box(-34, 14, 68, 48))
    sketch.line(Shining(frame), 3, box(-34, 14, 68, 48))
    sketch.fill(Shining(colour), ''.join(polygon((x * 17, -38 - y * 17) for x, y in part) for part in SIGNS[sign]))


def airship(sketch):
    sketch.fill('#D8433A', 'M52 0L92-34V34z')
    sketch.fill('#3D4564', box(-22, -36, 40, 12))
    sketch.fill('#EEF1F8', 'M-88 0C-84-42 40-38 88 0C40 38-84 42-88 0z')
    sketch.fill('#C7D0E6', 'M-86 8C-40 22 40 18 88 0C40 38-72 40-86 8z')
    sketch.fill(sketch.lamp('#D8433A', SKY), 'M-56-7H44v11H-56z')


def bridge_tower(sketch):
    """With the cables to both sides."""
    def sag(x):
        return -420 + 300 * (1 - (1 - abs(x) / 520) ** 2)

    hangers = [x for x in range(-520, 521, 40) if x]
    sketch.line('#E58A78', 1.6, ''.join(f'M{x}-110V{sag(x):.0f}' for x in hangers))
    sketch.line('#D9503F', 5, polyline((x, sag(x)) for x in range(-520, 521, 40)))
    sketch.fill('#D9503F', box(-26, 0, 14, 436) + box(12, 0, 14, 436) + box(-700, 98, 1400, 14)
                + ''.join(box(-14, up, 28, 14) for up in (200, 280, 350, 410)))
    sketch.fill('#A93A3A', box(-17, 0, 5, 436) + box(21, 0, 5, 436) + box(-700, 98, 1400, 4))
    if sketch.time != 'day':
        sketch.discs(Shining(BULB), 3, *((x, sag(x)) for x in hangers))


def ferris_wheel(sketch):
    cars = [(130 * math.cos(i * math.pi / 7), -290 + 130 * math.sin(i * math.pi / 7)) for i in range(14)]
    sketch.line('#DCE6FF', 7, 'M-80 0L0-290L80 0')
    sketch.line('#DCE6FF', 2, ''.join(f'M0-290L{x:.0f} {y:.0f}' for x, y in cars))
    for radius, off, on, width in ((130, '#F08AB8', PINK, 5), (80, '#8FC8F5', SKY, 3)):
        sketch.line(sketch.lamp(off, on), width, f'M{-radius}-290a{radius} {radius} 0 1 0 0-.1')
    for turn, colour in enumerate((GOLD, '#FF8A6A', SKY)):
        sketch.fill(sketch.lamp(colour, colour), ''.join(f'M{x - 11:.0f} {y + 2:.0f}h22v10q0 9-11 9t-11-9z' for x, y in cars[turn::3]))
    sketch.discs(sketch.lamp(GOLD, BULB), 10, (0, -290))


def storm_cloud(sketch):
    puffs = (-130, 0, 40), (-70, -26, 56), (10, -46, 68), (90, -18, 54), (150, 4, 36)
    for colour, drop in (('#9FAAD0', -7), ('#6F7AAC', 3)):
        for x, y, radius in puffs:
            sketch.discs(colour, radius, (x + drop / 2, y + drop))
    sketch.line(mix('#6F7AAC', INK, .16), 34, 'M-140 28H156')
