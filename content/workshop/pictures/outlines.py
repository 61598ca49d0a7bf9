"""Paths as outlines of few straight lines, for those who draw signs small and often."""
import re

STEPS = 6  # of a curve
MOST = 60  # corners of an outline


def contours(path):
    """The outlines of a path that says M, L, H, V, Q, C and Z, all in capitals."""
    outline = []
    for letter, numbers in re.findall(r"([MLHVQCZ])([^MLHVQCZ]*)", path):
        values = [float(n) for n in re.findall(r"-?\d*\.?\d+", numbers)]
        if letter == "Z":
            yield outline
            outline = []
        elif letter in "HV":
            for value in values:
                x, y = outline[-1]
                outline.append((value, y) if letter == "H" else (x, value))
        else:
            places = list(zip(values[::2], values[1::2]))
            degree = {"M": 1, "L": 1, "Q": 2, "C": 3}[letter]
            for i in range(0, len(places), degree):
                outline += curve(outline[-1:] + places[i : i + degree]) if degree > 1 else places[i : i + 1]


def curve(corners):
    for step in range(1, STEPS + 1):
        places = corners
        while len(places) > 1:
            places = [between(a, b, step / STEPS) for a, b in zip(places, places[1:])]
        yield places[0]


def between(a, b, share):
    return a[0] + (b[0] - a[0]) * share, a[1] + (b[1] - a[1]) * share


def area(outline):
    """Above 0 clockwise on a screen, below 0 the other way round."""
    return sum(a[0] * b[1] - b[0] * a[1] for a, b in zip(outline, outline[1:] + outline[:1])) / 2


def simple(outline, tolerance):
    """The outline without the corners that hardly show."""
    while len(kept := simplified(outline, tolerance)) > MOST:
        tolerance *= 1.2
    return kept


def simplified(outline, tolerance):
    half = max(range(len(outline)), key=lambda i: distance(outline[i], outline[0], outline[0]))
    return thin(outline[: half + 1], tolerance)[:-1] + thin(outline[half:] + outline[:1], tolerance)[:-1]


def thin(line, tolerance):
    if len(line) < 3:
        return line
    far = max(range(1, len(line) - 1), key=lambda i: distance(line[i], line[0], line[-1]))
    if distance(line[far], line[0], line[-1]) < tolerance:
        return [line[0], line[-1]]
    return thin(line[: far + 1], tolerance)[:-1] + thin(line[far:], tolerance)


def distance(place, start, end):
    """From the line between two others, or from them when they are one."""
    (x, y), (a, b), (c, d) = place, start, end
    length = ((c - a) ** 2 + (d - b) ** 2) ** 0.5
    return abs((c - a) * (y - b) - (d - b) * (x - a)) / length if length else ((x - a) ** 2 + (y - b) ** 2) ** 0.5
