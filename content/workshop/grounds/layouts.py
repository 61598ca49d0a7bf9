"""The layouts of a stadium. What all have in common stands in built-in/templates/areas/stadium.xml."""
import random

from .geometry import Bowl, fence, flat, wall_height


def top(number, park):
    """Poles, board and lamps stand where the fence of this stadium runs."""
    markers, high = flat(fence(park)), wall_height(park)
    (left, near), (_, centre), (right, far) = markers[0], markers[5], markers[-1]
    lamps = [] if park.look == 'dome' else [
        f'  <ParkLamp position="{x:.0f} {y + high + lamp_foot(park, bearing):.0f} 0"/>'
        for bearing, (x, y) in ((-26, markers[2]), (26, markers[8]))]
    return '\n'.join([
        f'<ParkTop park="{number}" leftPole="{left:.0f} {near:.0f} 0" rightPole="{right:.0f} {far:.0f} 0"'
        f' board="0 {centre + high + 10:.0f} 0">', *lamps, '</ParkTop>\n'])


def lamp_foot(park, bearing):
    """Above the wall: behind the last row of seats, if there are any."""
    return next((50 + 66 * rows for start, end, rows in park.stands if start <= bearing <= end), 60)


def crowd_top(number, park):
    """Fans who move, among those who are painted."""
    bowl, rnd, fans = Bowl(park), random.Random(number), []
    for start, end, rows in park.stands:
        for bearing in range(start + 3, end - 1, 4):
            kind = 'FieldViewOut' if abs(bearing) < 20 else 'FieldViewSignle'
            fans.append((kind, bowl.place(bowl.angle(bearing), rnd.randrange(rows) + .12)))
    fans += [('FieldViewOutSide', bowl.place(angle, 1.12)) for angle in (-8, 4, 16, 164, 176, 188)]
    fans += [('FieldViewIn', bowl.place(angle, .6)) for angle in (260, 270, 280)]
    return '\n'.join([
        f'<ParkCrowdTop park="{number}">',
        *(f'  <ParkFans type="{kind}" position="{x:.0f} {y:.0f} 0"/>' for kind, (x, y) in fans), '</ParkCrowdTop>\n'])


def layouts(number, park):
    roof = ' roof="true" open="false" light="field_light_night"' if park.look == 'dome' else ''
    yield f'StadiumTop{number:02}', top(number, park)
    yield f'crowd_top{number:02}', crowd_top(number, park)
    yield f'prefab_stadium{number:02}', f'<ParkCenter park="{number}"{roof}/>\n'
    yield f'crowd_center{number:02}', f'<ParkCrowd park="{number}"/>\n'
    roof = ' roof="true"' if roof else ''
    for name, side in (('left', '-'), ('right', '')):
        yield f'prefab_stadium_{name}{number:02}', f'<ParkSide park="{number}" view="{name}" side="{side}"{roof}/>\n'
        yield f'crowd_{name}{number:02}', f'<ParkSideCrowd park="{number}" view="{name}" side="{side}"/>\n'
