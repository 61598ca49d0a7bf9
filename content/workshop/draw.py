#!/usr/bin/env python3
"""Draws the pictures that the tables name: draw.py [KIND...], all kinds when none is named."""
import importlib
import pathlib
import sys

CONTENT = pathlib.Path(__file__).resolve().parents[1]
KINDS = {  # in this order: later ones are made of earlier ones
    "portraits": "portraits.portraits",
    "faces": "portraits.figures",
    "badges": "pictures.badges",
    "bats": "pictures.bats",
    "balls": "pictures.balls",
    "gear": "pictures.gear",
    "chests": "pictures.chests",
    "emblems": "pictures.emblems",
    "ranks": "pictures.ranks",
    "flags": "pictures.flags",
    "grounds": "grounds.grounds",
    "fans": "grounds.fans",
    "zones": "grounds.zones",
    "earlier": "pictures.earlier",
    "composed": "pictures.composed",
}


def main(wanted):
    sys.path.insert(0, str(CONTENT))
    for kind in wanted or KINDS:
        for name, picture in importlib.import_module(f"workshop.{KINDS[kind]}").draw():
            folder = CONTENT if name.startswith(("built-in/", "bundles/", "host/")) else CONTENT / "bundles" / "atlas"
            path = folder / (name if name.endswith((".txt", ".xml", ".figure")) else f"{name}.svg")
            path.parent.mkdir(parents=True, exist_ok=True)
            path.write_text(picture)


if __name__ == "__main__":
    main(sys.argv[1:])
