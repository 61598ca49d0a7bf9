"""The cut-outs of the earlier displays of a match: plain ones, from pieces that the game has anyway."""
import itertools

RARITIES = ["Common", "Rare", "Hero", "Legend"]
MOODS = ["cheer", "laugh", "respect", "tears", "rage"]
POP = "all.scale 0:0.6 0.2:1:back-out"


def cutout(parts, motions, size=1):
    """Parts stand on one called "all", unless they say otherwise."""
    lines = ["cutout", "# Written by workshop/pictures/earlier.py.", "blend 0", f"size {size}", "part all"]
    lines += [f"part {part}" + ("" if " on " in part else " on all") for part in parts]
    for name, keys in motions.items():
        lines += ["", f"motion {name}", *(f"  {key}" for key in keys)]
    return "\n".join(lines) + "\n"


def ball_count():
    rows = {"ball": (3, 40), "strike": (2, 2), "out": (2, -36)}
    lamps = [(row, n, y) for row, (most, y) in rows.items() for n in range(most)]
    motions = {}
    for strike, ball, out in itertools.product(range(3), range(4), range(3)):
        lit = {"ball": ball, "strike": strike, "out": out}
        keys = [f"{row}{n}.picture 0:lamp_{row if n < lit[row] else 'off'}" for row, n, _ in lamps]
        motions[f"03_{strike}_{ball}_{out}"] = ["all.scale 0:1.06 0.15:1", "plate.scale-x 0:1.5", *keys]
    return cutout(["plate shows panel_dark", *(f"{row}{n} at {n * 38 - 20} {y} shows lamp_off" for row, n, y in lamps)], motions)


def field_bonus(most=5):
    def stars(count):
        return [f"star{n}.scale " + ("0:1" if n < count - 1 else "0:2 0.25:1:out" if n < count else "0:0") for n in range(most)]

    parts = [f"{kind}{n} at {n * 36 - 72} 0 scaled 0.56 shows bonus_{kind}" for kind in ("socket", "star") for n in range(most)]
    motions = {f"05_FieldBonus_{count:02}_IN": stars(count) for count in range(1, most + 1)}
    return cutout(parts, {"05_FieldBonus_01_In": [POP, *stars(0)], **motions})


def card_frame():
    motions = {}
    for rarity in RARITIES:
        frame = [f"frame.picture 0:tag_{rarity.lower()}", "frame.scale-x 0:2.5", "frame.scale-y 0:5.4", POP]
        for family in ("01_Pitcher_Info_Pitcher_", "02_Batter_Info_Batter_", "03_Batter_Card_"):
            motions[family + rarity] = [*frame, "tab.alpha 0:0"]
        motions[f"03_Batter_Card_{rarity}_Lb_On"] = [*frame, "tab.alpha 0:1", "tab.scale-x 0:1.9"]
    return cutout(["tab at 0 144 shows tag_legend", "frame shows tag_common"], motions)


def emoticons():
    """By their number: at rest for a button, and coming in from the left or the right."""
    motions = {}
    for number, mood in enumerate(MOODS, 1):
        face = [f"eyes.picture 0:{mood}_eyes", f"mouth.picture 0:{mood}_mouth"]
        motions[f"{number}"] = [*face, "all.scale 0:1 1:1"]
        for side, x in (("l", 90), ("r", -90)):
            motions[f"{number}_{side}"] = [*face, f"all.x 0:0 0.2:{x}:out", "all.scale 0:0 0.2:1:back-out 1.3:1 1.5:0:in"]
    motions["none"] = ["all.scale 0:0 1:0"]
    return cutout(["ball shows mascot_ball", "mouth at 0 -26 scaled 0.8 shows cheer_mouth", "eyes at 0 30 shows cheer_eyes"],
                  motions, size=0.005)


def home_run():
    letters = [f"letter{n} at {x} 0 shows home_run_letter_{letter}"
               for n, (letter, x) in enumerate(zip("homerun", (-500, -345, -175, -15, 190, 345, 505)))]
    drop = [f"letter{n}.scale 0:0 {0.05 + n * 0.06:.2f}:0 {0.3 + n * 0.06:.2f}:1:back-out" for n in range(7)]
    return cutout(["rays scaled 3 shows shout_rays", *letters], {
        "homerun_ui_01": [*drop, "rays.alpha 0:0"],
        "homerun_ui_02": [*drop, "rays.alpha 0:0 0.3:1", "rays.turn 0:0 3:120:linear"],
    }, size=0.58)


def others():
    yield "score_board", cutout(
        ["mine at -200 0 shows score_wing_my", "theirs at 200 0 shows score_wing_opponent"],
        {"01_01_Top_ui_In": ["mine.x 0:-300 0.3:0:out", "theirs.x 0:300 0.3:0:out"]})
    yield "inning_mark", cutout(["plate scaled 1.7 shows dark_pill", "mark at -38 0 shows atbat/inning_top"], {
        "04_Firsttime": ["mark.picture 0:atbat/inning_top", "mark.y 0:-10 0.2:0:out"],
        "04_End_Time": ["mark.picture 0:atbat/inning_bottom", "mark.y 0:10 0.2:0:out"]})
    yield "count_down", cutout(
        ["frame shows pitch_clock_last_seconds", *(f"second{n} at {n * 38 - 16} 2 shows lamp_out" for n in range(3))],
        {"01_Count_Down": [f"second{n}.alpha 0:1 {2.8 - n:.1f}:1 {3 - n}:0" for n in range(3)]})
    yield "bat_change", cutout(["plate scaled 0.78 shows tile_blue"], {"01_02_Top_Ui_Bat_In": [POP]})
    yield "pitch_item", cutout(["plate scaled 0.85 shows tile_blue"], {
        f"02_Ui_Ball_{n:02}_In": [f"all.y 0:-60 {0.1 + n * 0.05:.2f}:0:back-out"] for n in range(1, 6)})
    yield "order_frame", cutout(
        ["plate shows panel_inset"], {"04_Lineup_Frame": ["plate.scale-x 0:0 0.2:6.8:out", "plate.scale-y 0:3.6"]}
    )
    yield "result", cutout(["sign at 0 120 shows end_cup", "ribbon at 0 -130 scaled 0.8 shows end_ribbon_win"], {
        "12_Result_Win": [POP, "sign.picture 0:end_cup", "ribbon.picture 0:end_ribbon_win"],
        "12_Result_Lose": [POP, "sign.picture 0:end_cloud", "ribbon.picture 0:end_ribbon_loss"]})
    yield "versus", cutout(["sign shows opening_versus"], {"VS_SILL": ["all.scale 0:3 0.25:1:in 1.8:1 2:0:in"]})
    yield "skill_card", cutout(["star scaled 1.2 shows sign_star"], {"idle": ["star.turn pingpong 0:-6 0.5:6"]})
    yield "bat_cursor", cutout(["flame scaled 0.45 shows bat_blaze", "ring scaled 0.62 shows timing_ellipse_target",
                                "cross scaled 0.6 shows cursor_cross"], {
        "Primary": [POP, "flame.alpha 0:0"], "Secondary": [POP, "flame.alpha 0:0 0.2:1"]})


def draw():
    made = [(maker.__name__, maker()) for maker in (ball_count, field_bonus, card_frame, emoticons, home_run)]
    for name, figure in [*made, *others()]:
        yield f"bundles/earlierhud/figures/earlier_{name}.figure", figure
