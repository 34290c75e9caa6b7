"""Offers: a hamper that spills over, and a piggy bank with a window in its belly."""

import random

from clay.ui import ellipse, poly, rrect
from toy import EO, INK, H, Toy, W, backdrop, plate, polar, rect

with backdrop("offer-back") as a:
    a.wash("#6A2490", "#C23C8E", "#FF8A8E")
    a.rays(740, 620, "#FFE8B0", 0.4, 14, 1100)
    a.rays(2040, 620, "#FFE4F4", 0.4, 14, 1000)
    rnd = random.Random(3)
    for _ in range(40):
        a.path(ellipse(rnd.random() * W, rnd.random() * H, rnd.uniform(16, 70)), "#FFE4EA", rnd.uniform(0.05, 0.16))
    a.specks(40, 0, 0, W, H, 16)
    a.vignette("#3A1050", 0.55)
for ramp in ("honey", "sea"):
    with plate(f"offer-stage-{ramp}", 520, 460, 130) as a:
        a.board(520, 460, ramp, "#FFFBF2", "#FCEBCD", "#E8C79A", 86, 26)

with Toy("offer-hamper-back", 1000, 800, 500, 760) as a:
    a.tube("M-340 -280C-380 -790 380 -790 340 -280", "wood", 50)
    a.stroke("M-340 -280C-380 -790 380 -790 340 -280", "#7C4526", 40, 0.3, dash="1 56")
    a.solid(ellipse(0, -280, 400, 70), "cocoa", 14)
    a.bow(0, -664, 1.15)
with Toy("offer-hamper-front", 1000, 444, 500, 340) as a:
    a.ground(0, 4, 380)
    d = "M-400 -270Q0 -200 400 -270C390 -120 350 -30 290 -8Q0 26 -290 -8C-350 -30 -390 -120 -400 -270Z"
    a.solid(d, "wood", 20)
    with a.inside(d):
        for r in range(5):
            for c in range(-5, 5):
                x = (c + r % 2 * 0.5) * (96 - r * 4)
                a.box(x, -232 + r * 50 - ((x + 45) / 400) ** 2 * 34, 92 - r * 4, 48, 22, "bun", 7, 0.25)
        a.path(a.outside(d), "#54291D", 0.5, 22, "translate(-10 -16)", EO)
    a.tube("M-404 -274Q0 -196 404 -274", "wood", 54)
    cloth = "M-300 -284Q-120 -250 60 -264Q0 -150 -110 -80Q-230 -150 -300 -284Z"
    a.solid(cloth, "white", 10, 0.35)
    with a.inside(cloth), a.at(-110, -190, 1, 42):
        a.path("".join(rect(q, -260, 30, 520) for q in range(-240, 240, 60)), "#F0523D", 0.55)
        a.path("".join(rect(-260, q, 520, 30) for q in range(-240, 240, 60)), "#F0523D", 0.55)

HEAP = [(x + row % 2 * 30, 108 - row * 44) for row in range(6) for x in range(-150, 151, 60)]
for state, rows, mood in (("empty", 0, "calm"), ("little", 2, "calm"), ("almost", 4, "glad"), ("full", 6, "joy")):
    with Toy(f"piggy-{state}", 960, 860, 480, 760, slot=[60, -620]) as a:
        a.ground(20, 0, 340)
        a.tube("M370 -390C450 -380 462 -470 420 -470C380 -470 400 -410 452 -436", "pink", 22)
        for x in (-110, 270):
            a.box(x - 52, -170, 104, 150, 42, "rose", 14)
        for x in (-200, 170):
            a.box(x - 60, -170, 120, 170, 48, "pink", 16)
            a.solid(f"M{x - 60} -46H{x + 60}Q{x + 60} 0 {x + 14} 0H{x - 14}Q{x - 60} 0 {x - 60} -46Z", "rose", 7, 0)
        a.solid("M-310 -470C-380 -540 -380 -630 -350 -660C-280 -650 -220 -610 -190 -560Z", "rose", 14)
        a.ball(20, -360, 380, 290, "pink", 0.25, 0)
        a.gloss(150, -580, 90, 20, 0.75, 18)
        a.gloss(-230, -520, 50, 18, 0.8, -40)
        a.solid("M-130 -560C-130 -650 -70 -716 -20 -726C24 -680 30 -600 -4 -540Q-70 -520 -130 -560Z", "pink", 16)
        a.path("M-92 -570C-88 -630 -56 -668 -28 -684C-4 -650 -4 -600 -24 -562Z", "#EE7199", 0.8, 4)
        with a.at(120, -622, 1, 12):
            a.box(-80, -16, 160, 32, 16, "gold", 6)
            a.path(rrect(-62, -6, 124, 12, 6), "#7E2259")
        with a.at(160, -330):
            a.solid(ellipse(0, 0, 190), "gold", 12, 0.3)
            d = ellipse(0, 0, 160)
            a.sunk(d, "#5A3C9C", "#8A6CD0", "#2A1140")
            with a.inside(d):
                for i, (x, y) in reversed(list(enumerate(HEAP[: rows * 6]))):
                    a.put("ui/diamond", x, y + 14, 108, i * 67 % 70 - 35)
                a.path(ellipse(-50, -110, 150, 84), "#FFFFFF", 0.2)
                a.stroke("M-124 -40Q-110 -100 -54 -122", "#FFFFFF", 13, 0.8)
            for t in range(0, 360, 45):
                a.ball(*polar(175, t), 7, 7, "copper")
        a.face(-204, -420, 1.55, "glad" if mood == "calm" else mood, False, 50)
        a.path("M-256 -250Q-206 -236 -156 -256C-160 -176 -250 -176 -256 -250Z", "#7D1B3A") if mood != "calm" else a.stroke(
            "M-246 -232Q-206 -206 -166 -236", INK, 8
        )
        if mood != "calm":
            a.path(ellipse(-204, -208, 26, 12), "#FF7F9A")
        a.ball(-232, -318, 98, 70, "rose", 0.3)
        [a.path(ellipse(x, -316, 14, 24), "#7E2259") for x in (-266, -202)]
for side, clip in (
    ("left", [(-500, -800), (40, -800), (-20, -540), (60, -430), (-50, -320), (40, -200), (-20, 100), (-500, 100)]),
    ("right", [(500, -800), (40, -800), (-20, -540), (60, -430), (-50, -320), (40, -200), (-20, 100), (500, 100)]),
):
    with Toy(f"piggy-half-{side}", 960, 860, 480, 760) as a, a.inside(poly(clip, 1)):
        a.pin("piggy-empty", 0, 0)
with Toy("piggy-mallet", 300, 420, 150, 380) as a:
    a.tube("M0 0V-270", "wood", 36)
    a.box(-116, -350, 232, 124, 34, "sea", 16)
    [a.box(x, -358, 34, 140, 14, "gold", 7) for x in (-100, 66)]
