"""The faces of everybody in looks.txt once more, for the figures on the field: as much of them as shows below a cap."""
import pathlib

from .portraits import COUNTED, PLAIN, looks, read

CUTS = {
    "shaved": "shaved bald",
    "curls": "curls afro",
    "long": "long locks mullet shaggy",
    "tail": "tied braids",
}
BEARDS = {
    "stubble": "stubble",
    "moustache": "moustache handlebar",
    "goatee": "goatee pointed horseshoe",
    "full": "full strap chops",
    "long": "long great",
}
GLASSES = {"shades": "shades sports", "round": "round square"}


def feature(kind, choices, word):
    found = [name for name, words in choices.items() if word in words.split()]
    return f" {kind} {found[0]}" if found else ""


def describe(number, look):
    q = PLAIN | COUNTED | look
    black = " eyeblack" if q["eyeblack"] != "none" else ""
    parts = feature("cut", CUTS, q["hair"]) + feature("beard", BEARDS, q["beard"]) + feature("glasses", GLASSES, q["glasses"])
    return f"face {int(number):02} skin {q['skin']} hair {q['haircolor']}{parts}{black}\n"


def draw():
    players = [line for line in looks() if line[0].isdigit()]
    yield "built-in/figures/players.txt", "".join(describe(*read(line)) for line in players)
