"""Cuts the spare fonts down to the game's texts and the characters of everyday writing, which names are made of."""
import json
import pathlib
from concurrent.futures import ProcessPoolExecutor

from fontTools import subset
from fontTools.ttLib import TTCollection

CONTENT = pathlib.Path(__file__).resolve().parent.parent
SOURCE = "/usr/share/fonts/opentype/noto/NotoSansCJK-Bold.ttc"

# The game's name of a language: its face, its column of the texts, and the rows of its code page that everybody knows.
LANGUAGES = {
    "Japan": ("JP", "Jpn", "euc_jp", [*range(0xA1, 0xA6), *range(0xB0, 0xD0)]),
    "Korea": ("KR", "Kor", "euc_kr", [0xA1, 0xA3, 0xA4, *range(0xB0, 0xC9)]),
    "China_Simplified": ("SC", "ChnS", "gb2312", [0xA1, 0xA3, *range(0xB0, 0xD8)]),
    "China_Traditional": ("TC", "ChnT", "big5", [0xA1, *range(0xA4, 0xC7)]),
}


def common(code_page, rows):
    return "".join(bytes([row, cell]).decode(code_page, "ignore") for row in rows for cell in range(0x40, 0xFF))


def cut(language):
    face, column, code_page, rows = LANGUAGES[language]
    texts = json.loads((CONTENT / "bundles/localization/LocalizationItem.json").read_text("utf-8"))["LocalizationItem"]
    font = next(font for font in TTCollection(SOURCE).fonts if font["name"].getDebugName(1) == f"Noto Sans CJK {face}")
    cutter = subset.Subsetter(subset.Options(layout_features=[], hinting=False, name_IDs=["*"]))
    cutter.populate(text=" " + common(code_page, rows) + "".join(text.get(column, "") for text in texts))
    cutter.subset(font)
    font.recalcTimestamp = False
    font.save(CONTENT / "fonts" / f"{language}.otf")


if __name__ == "__main__":
    with ProcessPoolExecutor() as workers:
        list(workers.map(cut, LANGUAGES))
