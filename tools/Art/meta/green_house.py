"""Green house: a morning under glass and a potted flower in four stages."""

import random

from clay.numbers import hundredths as n
from clay.ramps import SHADE as SHADOW
from clay.ui import RAMP, ellipse, poly, rrect
from toy import INK, Toy, W, arch, backdrop, drips, polar, rect, scallop, taper


def fern(a, x, y, size, ramp, spread=60, count=5):
    for t in sorted((spread * (2 * i / (count - 1) - 1) for i in range(count)), key=abs, reverse=True):
        a.leaf(x, y, size * (1 - abs(t) / 300), t, ramp, 0.72)


def clay_pot(a, x, y, s, ramp="copper"):
    with a.at(x, y, s):
        a.solid(poly([(-82, -130), (82, -130), (60, 0), (-60, 0)], 18), ramp, 12, fill=a.barrel(ramp))
        a.box(-96, -160, 192, 46, 16, ramp, 8, fill=a.barrel(ramp))


with backdrop("green-back") as a:
    a.wash("#7FD4F0", "#D4F6F0", "#F4FFD8", h=1150)
    a.glow(500, 160, 700, "#FFFBD0", 0.95)
    for x, y, w in ((1000, 230, 380), (2000, 330, 440)):
        a.put("ui/cloud-1", x, y, w, opacity=0.85)
    for i in range(13):
        a.path(scallop(190, 9, 0.1, i * 230, 960 + i * 53 % 110), ("#A6E4B0", "#8AD8A4")[i % 2])
    for i in range(-1, 6):
        x = 92 + i * 510
        bars = (
            f"M{x + 255} 1100V330M{x} 420H{x + 510}M{x} 760H{x + 510}"
            + "".join(
                "M%s %sL%s %s" % tuple(map(n, (*polar(90, t, x + 255, 420), *polar(262, t, x + 255, 420)))) for t in (-54, -18, 18, 54)
            )
            + f"M{x + 165} 420C{x + 165} 300 {x + 345} 300 {x + 345} 420"
        )
        a.path(poly([(x + 60, 740), (x + 200, 440), (x + 240, 440), (x + 100, 740)], 1), "#FFFFFF", 0.3)
        a.stroke(bars, "#5CB8A8", 12, 0.6, 0, "translate(2 4)")
        a.stroke(bars, "#FFFFFF", 10)
        a.tube(f"M{x} 1100V420C{x} 70 {x + 510} 70 {x + 510} 420V1100", "white", 30, 0.14)
    a.box(-40, -30, W + 80, 90, 10, "mint", 12)
    a.path(rect(0, 1090, W, 170), a.fade("#F2B08A", "#D98560"))
    a.stroke(
        f"M0 1146H{W}M0 1202H{W}" + "".join(f"M{x + r % 2 * 70} {1090 + r * 56}v56" for r in range(3) for x in range(0, W, 140)),
        "#FFE8D0",
        5,
        0.7,
    )
    a.box(-20, 1066, W + 40, 40, 10, "cream", 7)
    a.tiles(1258, "#FFF3DC", "#8FD8B8", 3)
    for x, size, ramp in ((60, 520, "pine"), (690, 330, "leaf"), (1790, 300, "pine"), (2730, 440, "pine")):
        fern(a, x, 1170, size, ramp)
        clay_pot(a, x, 1310, 1)
    rnd = random.Random(6)
    for x, length in ((30, 8), (130, 5), (760, 3), (1640, 4), (1730, 6), (1830, 3), (2700, 7)):
        a.stroke(f"M{x} 30V{30 + length * 58}", "#2A7F55", 6)
        for k in range(length):
            a.leaf(x, 50 + k * 58, 84 - k * 4, 180 + (52 if k % 2 else -52) + rnd.uniform(-12, 12), "leaf" if k % 3 else "lime")
    for x in (200, 520, 900):
        a.path(poly([(x, 0), (x + 150, 0), (x + 1050, 1400), (x + 700, 1400)], 1), a.grad([(0, "#FFFBD0", 0.4), (1, "#FFFBD0", 0)]), 1, 16)

with Toy("green-pot", 700, 480, 350, 70) as a:
    a.ground(0, 356, 290)
    a.solid(ellipse(0, 332, 250, 36), "sea", 9, lip=10)
    d = "M-228 50H228C226 190 190 290 150 326Q0 356 -150 326C-190 290 -226 190 -228 50Z"
    a.solid(d, "orange", 30, fill=a.round("orange"))
    with a.inside(d):
        a.path(drips(-260, 260, 30, 112, 7, 34, 5), "#FFF5E2", 0.95)
        a.gloss(-160, 200, 44, 13, 0.6, 66)
    a.solid("M-262 0H262V50Q262 72 236 78Q0 118 -236 78Q-262 72 -262 50Z", "sea", 12, fill=a.barrel("sea"))
    a.solid(ellipse(0, 0, 262, 52), "sea", 8, 0)
    a.sunk(ellipse(0, 0, 228, 36), "#4A2622", "#8A5438", "#2E1518", 8)
    a.specks(26, -170, -14, 340, 34, 7, "#B9805A", round=True)
    a.face(0, 214, 1.25, "calm", gap=48)

STEM = "M0 0C-30 -140 34 -260 0 -{}"
with Toy("green-plant-1", 900, 1070, 450, 970) as a:
    a.tube("M0 0Q-12 -60 0 -110", "lime", 24)
    a.leaf(0, -104, 130, -62, "lime", 1.15)
    a.leaf(0, -104, 156, 52, "leaf", 1.15)
    a.ball(84, -178, 12, 15, "sea")
with Toy("green-plant-2", 900, 1070, 450, 970) as a:
    a.leaf(-6, -30, 220, -68)
    a.leaf(-6, -70, 230, 64)
    a.leaf(0, -190, 170, -56, "lime")
    a.leaf(4, -240, 160, 54, "lime")
    a.tube(STEM.format(350), "leaf", 28)
    a.leaf(0, -340, 100, -24, "lime")
    a.leaf(0, -340, 84, 34)
with Toy("green-plant-3", 900, 1070, 450, 970) as a:
    a.leaf(-6, -20, 290, -68, "pine")
    a.leaf(-6, -50, 290, 66, "pine")
    a.leaf(0, -170, 230, -56)
    a.leaf(4, -230, 220, 54)
    a.tube(STEM.format(430), "leaf", 32)
    a.leaf(0, -410, 250, -16, "pink", 1.1)
    a.leaf(0, -410, 250, 16, "pink", 1.1)
    a.solid("M0 -410C-120 -450 -76 -600 0 -680C76 -600 120 -450 0 -410Z", "rose", 18)
    a.gloss(-28, -570, 30, 10, 0.7, -66)
    a.leaf(0, -400, 140, -44, "lime")
    a.leaf(0, -400, 140, 44, "lime")
with Toy("green-plant-4", 900, 1070, 450, 970) as a:
    a.tube("M0 -40Q-210 -130 -290 -310M0 -60Q220 -110 300 -270", "leaf", 18)
    a.leaf(-6, -10, 320, -76, "pine")
    a.leaf(-6, -20, 320, 76, "pine")
    a.leaf(0, -110, 260, -48)
    a.leaf(4, -140, 250, 46)
    a.tube(STEM.format(480), "leaf", 36)
    a.flower(-300, -330, 104, "plum", 7)
    a.flower(312, -290, 92, "sea", 7)
    for size, ramp, turn, fat in ((330, "rose", 15, 0.8), (272, "pink", 0, 0.78)):
        for i in range(12):
            with a.at(0, -600, size / 100, i * 30 + turn):
                a.solid(f"M0 0C{-40 * fat} -40 {-40 * fat} -88 0 -100C{40 * fat} -88 {40 * fat} -40 0 0Z", ramp, 5, 0.22)
                a.stroke("M0 -52V-84", RAMP[ramp][0], 1.6, 0.7)
    a.solid(scallop(160, 18, 0.08, 0, -600), "orange", 12)
    a.ball(0, -600, 138, 136, "lemon")
    a.face(0, -612, 1.3)

with Toy("green-can", 520, 404, 290, 350) as a:
    a.ground(0, 2, 160)
    a.tube("M70 -220C230 -290 240 -60 100 -70", "plum", 26)
    a.solid(taper([(-80, -60), (-150, -140), (-214, -250)], 70, 30), "plum", 10)
    with a.at(-222, -262, 1, -34):
        a.solid(poly([(-18, 24), (18, 24), (54, -30), (-54, -30)], 10), "gold", 8)
    a.solid(poly([(-104, -240), (104, -240), (124, 0), (-124, 0)], 28), "plum", 18, fill=a.barrel("plum"))
    a.box(-116, -256, 232, 36, 16, "gold", 7)
    a.flower(0, -110, 62, "white")
with Toy("butterfly", 170, 150) as a:
    for flip in (False, True):
        with a.at(0, 0, 1, 0, flip):
            a.solid("M0 4C60 0 66 62 28 58C10 56 2 30 0 4Z", "honey", 6)
            a.solid("M0 0C14 -70 84 -74 74 -26C68 2 30 8 0 0Z", "orange", 8)
            a.path(ellipse(48, -32, 11), "#FFF8EA")
            a.stroke("M2 -24Q6 -46 16 -54", INK, 3)
    a.tube("M0 -22V30", "cocoa", 14)
with Toy("green-trellis", 260, 1220, 130, 1160, fill=[-32, -1080, 64, 1040]) as a:
    a.ground(0, 24, 110)
    for k in range(14):
        a.leaf((1 if k % 2 else -1) * 36, -70 - k * 76, 96, (1 if k % 2 else -1) * 62, "leaf" if k % 3 else "lime")
    a.box(-62, -1112, 124, 1130, 58, "wood", 12, 0.35)
    a.sunk(rrect(-38, -1086, 76, 1052, 38, False), "#54291D", "#7C4526", "#2E1518", 8, 0.3)

with Toy("green-rack", 520, 1340, 260, 1290) as a:
    d = arch(-200, -1250, 400, 1200)
    a.ground(0, 4, 230)
    [a.box(x - 24, -90, 48, 92, 14, "wood", 8) for x in (-170, 170)]
    a.path(d, SHADOW, 0.3, 14, "translate(8 18)")
    a.sunk(d, "#22988C", "#14606A", "#0C3E3E", 26)
    with a.inside(d):
        a.stroke("".join(f"M-220 {y}L220 {y + 440}M220 {y}L-220 {y + 440}" for y in range(-1700, 0, 110)), "#7FE0C4", 9, 0.3)
    a.tube(d, "bun", 34)
    for t in (-84, -58, -34, 40, 70):
        x, y = polar(200, t, 0, -1030)
        a.leaf(x, y, 70, t - 60)
        a.leaf(x, y, 64, t + 70, "lime")
        a.flower(x, y, 32, "white" if t % 4 else "pink", 5)
