"""Title screen pieces: sky, planet, ship in layers, waves, clouds."""

import math

from clay.numbers import hundredths as n
from clay.ramps import SHADE as SHADOW
from clay.ui import RAMP, Art, ellipse, poly, rrect
from ui.kit import EO, capsule, chef_hat, save


def smooth(pts, t=0.5):
    """Closed Catmull-Rom curve through the points."""
    m, out = len(pts), f"M{n(pts[0][0])} {n(pts[0][1])}"
    for i in range(m):
        p0, p1, p2, p3 = pts[i - 1], pts[i], pts[(i + 1) % m], pts[(i + 2) % m]
        c1 = (p1[0] + (p2[0] - p0[0]) * t / 3, p1[1] + (p2[1] - p0[1]) * t / 3)
        c2 = (p2[0] - (p3[0] - p1[0]) * t / 3, p2[1] - (p3[1] - p1[1]) * t / 3)
        out += f"C{n(c1[0])} {n(c1[1])} {n(c2[0])} {n(c2[1])} {n(p2[0])} {n(p2[1])}"
    return out + "Z"


LANDS = {  # longitude, latitude; coarse on purpose, the curve rounds them off
    "north-america": [
        (-165, 62),
        (-150, 70),
        (-125, 70),
        (-100, 69),
        (-82, 68),
        (-78, 60),
        (-92, 58),
        (-82, 52),
        (-78, 60),
        (-66, 60),
        (-56, 52),
        (-66, 45),
        (-74, 40),
        (-81, 31),
        (-81, 25),
        (-90, 30),
        (-97, 27),
        (-95, 18),
        (-87, 21),
        (-87, 15),
        (-80, 8),
        (-90, 13),
        (-105, 20),
        (-112, 30),
        (-122, 37),
        (-125, 48),
        (-140, 59),
    ],
    "greenland": [(-45, 60), (-22, 70), (-20, 80), (-45, 83), (-68, 77), (-52, 68)],
    "south-america": [
        (-78, 8),
        (-62, 10),
        (-50, 1),
        (-35, -6),
        (-39, -18),
        (-48, -27),
        (-58, -36),
        (-66, -46),
        (-70, -54),
        (-75, -48),
        (-71, -30),
        (-71, -18),
        (-81, -5),
    ],
    "africa": [
        (-16, 15),
        (-16, 24),
        (-9, 32),
        (3, 37),
        (11, 36),
        (20, 31),
        (32, 31),
        (38, 18),
        (44, 11),
        (51, 11),
        (41, -3),
        (40, -16),
        (32, -28),
        (20, -35),
        (14, -22),
        (12, -5),
        (8, 4),
        (-8, 5),
    ],
    "europe": [
        (-9, 37),
        (-9, 43),
        (-1, 45),
        (-4, 48),
        (4, 52),
        (9, 55),
        (6, 60),
        (14, 67),
        (27, 71),
        (42, 67),
        (60, 70),
        (60, 50),
        (45, 42),
        (36, 37),
        (27, 37),
        (22, 37),
        (18, 41),
        (13, 45),
        (15, 38),
        (10, 43),
        (3, 43),
        (-1, 37),
    ],
    "britain": [(-5, 50), (1, 52), (-2, 56), (-4, 59), (-6, 56)],
    "iceland": [(-23, 64), (-14, 64), (-16, 66.5), (-23, 66)],
}


def planet():
    R = 760
    P = 60
    a = Art(2 * (R + P), 2 * (R + P))
    c = R + P
    RAMP["sea"]
    o = ellipse(c, c, R)
    a.path(ellipse(c, c, R + P), a.radial([(0, "#FFFFFF", 0.8), (0.93, "#FFFFFF", 0.5), (1, "#FFFFFF", 0)]))
    a.path(o, a.radial([(0, "#A9ECF6"), (0.45, "#5CC4E6"), (0.8, "#35A9D8"), (1, "#2577B6")], 0.36, 0.28, 0.8))
    a.open(a.clip(o))
    lon0, lat0 = math.radians(-32), math.radians(34)
    land = ""
    for pts in LANDS.values():
        q = []
        for lo, la in pts:
            lo, la = math.radians(lo) - lon0, math.radians(la)
            x, y = math.cos(la) * math.sin(lo), math.cos(lat0) * math.sin(la) - math.sin(lat0) * math.cos(la) * math.cos(lo)
            z = math.sin(lat0) * math.sin(la) + math.cos(lat0) * math.cos(la) * math.cos(lo)
            if z < 0:
                h = math.hypot(x, y) or 1
                x, y = x / h * (1 - z * 0.4), y / h * (1 - z * 0.4)
            q.append((c + R * x, c - R * y))
        land += smooth(q, 1.0)
    a.path(land, "#1C437F", 0.35, 9, "translate(5 16)")
    a.path(land, "#F6DDA4", 1, 0, "translate(0 9)", ' stroke="#F6DDA4" stroke-width="20" stroke-linejoin="round"')
    a.path(
        land,
        a.grad([(0, "#B4E883"), (0.5, "#6FC765"), (1, "#3E9F5C")], 200, 60, 1100, 1300, True),
        1,
        0,
        "",
        ' stroke="#7CCB69" stroke-width="6" stroke-linejoin="round"',
    )
    a.open(a.clip(land))
    a.path(a.outside(land), "#2A7F55", 0.75, 10, "translate(-8 -14)", EO)
    a.path(a.outside(land), "#F0FBC8", 0.9, 5, "translate(5 10)", EO)
    a.close()
    a.path(a.outside(o), "#2A2166", 0.5, 60, "translate(-44 -60)", EO)
    a.path(a.outside(o), "#F2FEFF", 0.85, 16, "translate(12 20)", EO)
    a.close()
    save("title-planet", a, pivot=[c, c])


def ship():
    W, H = 1500, 1010
    hull = "M70 600C300 650 820 668 1080 622C1220 596 1340 548 1430 500C1424 640 1356 800 1230 872C1204 886 1180 892 1150 892H290C200 892 130 800 70 600Z"
    # ---- upper works
    a = Art(W, H)
    cream = ["#FFFFFF", "#FFFCF5", "#FFF3DD", "#EBCB9F", "#B88A66"]

    def volume(d, ramp, k=16, shade=0.25):
        a.clay(d, ramp, k, shadow=shade, shade=0.5, light=0.85, direction=(0, 0, 0.25, 1))

    def window(x, y, w, h, r=16, lit=True):
        d = rrect(x, y, w, h, r)
        a.path(rrect(x - 7, y - 7, w + 14, h + 14, r + 6), RAMP["honey"][2])
        a.path(rrect(x - 7, y - 7, w + 14, h + 9, r + 6), RAMP["honey"][1], 0.8)
        a.path(d, a.grad([(0, "#FFE9A8"), (1, "#FFC25A")] if lit else [(0, "#3E7FB8"), (1, "#8FE0F0")]))
        a.open(a.clip(d))
        a.path(a.outside(d), "#8A4A1E" if lit else "#1C437F", 0.55, 5, "translate(3 7)", EO)
        a.path(f"M{x + w * 0.15} {y + h}L{x + w * 0.5} {y}H{x + w * 0.72}L{x + w * 0.37} {y + h}Z", "#FFFFFF", 0.35)
        a.close()

    # mast and pennant line
    volume(capsule(250, 180, 250, 470, 18), cream, 6, 0)
    volume(capsule(1010, 250, 1010, 470, 16), cream, 6, 0)
    cols = ["tomato", "honey", "leaf", "sea", "plum", "rose"]

    def rope(x0, y0, x1, y1, sag, count, off):
        q = lambda t: (x0 + (x1 - x0) * t, y0 + (y1 - y0) * t + sag * 4 * t * (1 - t))
        a.stroke("M" + "L".join(f"{n(q(i / 24)[0])} {n(q(i / 24)[1])}" for i in range(25)), "#8A5A4A", 5)
        for i in range(count):
            px, py = q((i + 0.5) / count)
            a.clay(poly([(px - 19, py), (px + 19, py), (px, py + 46)], [5, 5, 7]), cols[(i + off) % 6], 5, shadow=0.12)

    rope(250, 190, 605, 250, 40, 7, 0)
    rope(605, 250, 1010, 258, 40, 8, 3)
    for x, y, c in ((250, 176, "tomato"), (1010, 246, "honey")):
        a.clay(
            f"M{x + 4} {y}C{x + 34} {y - 14} {x + 56} {y + 12} {x + 92} {y - 4}V{y + 48}C{x + 56} {y + 64} {x + 34} {y + 36} {x + 4} {y + 52}Z",
            c,
            8,
            shadow=0.15,
        )
        a.clay(ellipse(x, y - 6, 15), "honey", 5, shadow=0)
    # funnel with the chef's hat
    volume(rrect(500, 196, 210, 200, 40), "tomato", 20)
    a.open(a.clip(rrect(500, 196, 210, 200, 40)))
    a.path(rrect(490, 262, 230, 44, 4, False), "#FFF8EA")
    a.path(rrect(490, 262, 230, 44, 4, False), "#B92C3A", 0.25, 10, "translate(60 12)")
    a.close()
    hat = chef_hat(605, 118, 172)
    volume(hat, ["#FFFFFF", "#FFFFFF", "#FFFAF4", "#E3D3EA", "#A38ABD"], 24)
    a.path(rrect(551, 176, 108, 9, 4, False), "#C9B4D8", 0.8, 1.5)
    for x in (572, 605, 638):
        a.path(capsule(x, 120, x + (x - 605) * -0.05, 160, 9), "#C9B4D8", 0.55, 2)
    # decks
    volume(rrect(330, 372, 600, 120, 40), cream, 18)
    for x in (376, 482):
        window(x, 406, 74, 56)
    for x in (690, 796):
        window(x, 406, 92, 56, lit=False)
    volume(rrect(300, 362, 660, 30, 15), "tomato", 9, 0.3)
    volume(rrect(200, 484, 860, 160, 40), cream, 20)
    for x in (250, 366):
        window(x, 534, 84, 74)
    # open restaurant door with awning
    d = rrect(500, 524, 250, 130, 18)
    a.path(d, a.grad([(0, "#5E3324"), (1, "#8A4A2E")]))
    a.path(ellipse(625, 610, 110, 70), "#FFC25A", 0.9, 26)
    for x in (512, 628):
        a.clay(rrect(x, 540, 110, 130, 14), "wood", 9, shadow=0.25)
        o = ellipse(x + 55, 588, 26)
        a.path(ellipse(x + 55, 588, 33), RAMP["honey"][2])
        a.path(o, a.grad([(0, "#FFF3BF"), (1, "#FFC25A")]))
    for x in (790, 906):
        window(x, 534, 84, 74)
    volume(rrect(170, 474, 920, 30, 15), "sea", 9, 0.3)
    for i in range(7):
        x = 478 + i * 42
        c = "#FFF8EA" if i % 2 else "#F0523D"
        k = "#E8C79A" if i % 2 else "#B92C3A"
        s = f"M{x} 504H{x + 42}V552A21 19 0 0 1 {x} 552Z"
        a.path(s, SHADOW, 0.25, 5, "translate(1 8)")
        a.path(s, a.grad([(0, k), (0.2, c), (1, c)]))
    save("title-ship-top", a)
    # ---- hull, in front of everything that stands on deck
    a = Art(W, H)
    for x in range(1090, 1420, 54):  # bow rail
        y = 612 - (x - 1090) * 0.30 - max(0, x - 1250) * 0.08
        a.clay(capsule(x, y - 60, x, y + 10, 11), cream, 4, shadow=0)
    a.stroke("M1086 552C1200 532 1320 488 1410 442", "#B88A66", 15, 0.6, 0, "translate(1 5)")
    a.stroke("M1086 552C1200 532 1320 488 1410 442", "#FFF8EA", 14)
    a.path(hull, SHADOW, 0.2, 14, "translate(4 10)")
    a.path(hull, a.grad([(0, "#FFFFFF"), (0.5, "#FFF8EA"), (1, "#F3DDBB")]))
    a.open(a.clip(hull))
    a.path(
        "M40 768C400 790 900 790 1180 758C1300 742 1380 700 1440 660V960H40Z", a.grad([(0, "#F0523D"), (0.5, "#D23C3B"), (1, "#9C2540")])
    )
    a.path(
        "M40 762C400 784 900 784 1180 752C1300 736 1380 694 1440 654L1440 672C1380 712 1300 754 1180 772C900 804 400 804 40 784Z", "#FFB52E"
    )
    a.path(
        "M40 600C300 660 820 682 1080 636C1220 610 1340 562 1440 512V548C1340 600 1220 646 1080 670C820 714 300 694 40 634Z",
        a.grad([(0, "#8FE0F0"), (0.35, "#35A9D8"), (1, "#2A84BF")]),
    )
    a.path(a.outside(hull), "#5A2F5C", 0.5, 26, "translate(-16 -26)", EO)
    a.path(a.outside(hull), "#FFFFFF", 0.95, 6, "translate(4 9)", EO)
    a.close()
    for i in range(8):
        x = 240 + i * 118
        y = 722 + (6 if 1 < i < 6 else 0) - (8 if i == 7 else 0)
        a.path(ellipse(x, y + 5, 29), "#A9560F", 0.7)
        a.clay(ellipse(x, y, 29), "honey", 6, shadow=0)
        o = ellipse(x, y, 19)
        a.path(o, a.grad([(0, "#1C437F"), (1, "#6CCBE8")]))
        a.path(ellipse(x - 6, y - 7, 6, 4), "#FFFFFF", 0.8)
    save("title-ship-hull", a)


def waves():
    """Three bands of sea that repeat every 2731 units; four units more let the copies overlap."""
    W, H = 2731, 420
    bands = (("#BDF1F4", "#7FD8E8", "#5CC4E0", 16, 9), ("#9FE8F0", "#4DBDE0", "#2F9BD0", 24, 7), ("#7FDDEE", "#2F9FD3", "#2269A8", 34, 5))
    for i, (foam, top, deep, amp, crests) in enumerate(bands):
        a = Art(W + 4, H)
        step = W / crests
        lo, hi = 60 + amp, 60 - amp
        d = f"M{n(-step)} {lo}"
        for k in range(-1, crests + 1):
            x = k * step
            d += f"C{n(x + step * 0.22)} {lo} {n(x + step * 0.30)} {hi} {n(x + step * 0.5)} {hi}C{n(x + step * 0.70)} {hi} {n(x + step * 0.78)} {lo} {n(x + step)} {lo}"
        body = d + f"V{H}H{n(-step)}Z"
        a.open(a.clip(f"M0 0H{W + 4}V{H}H0Z"))
        a.path(body, "#F2FDFF")  # the white crest
        a.path(body, a.grad([(0, top), (0.55, deep), (1, deep)], 0, 60, 0, H, True), 1, 0, "translate(0 10)")
        a.open(a.clip(body))
        a.stroke(d, foam, 22, 0.75, 6, "translate(0 27)")
        for k in range(-1, crests + 1):  # a glint in every hollow
            x = (k + 0.62) * step
            a.stroke(f"M{n(x)} {100 + amp}q{n(step * 0.12)} {n(-amp * 0.5)} {n(step * 0.26)} {n(amp * 0.2)}", foam, 7, 0.5)
            a.stroke(f"M{n(x + step * 0.4)} {160 + amp}q{n(step * 0.10)} {n(amp * 0.5)} {n(step * 0.22)} {n(amp * 0.1)}", foam, 6, 0.35)
        a.close()
        a.close()
        save(f"title-wave-{i + 1}", a, pivot=[0, 60])


def sky():
    a = Art(2731, 1536)
    a.path("M0 0H2731V1536H0Z", a.grad([(0, "#4FB9E6"), (0.35, "#8ADAF0"), (0.62, "#D5F3F0"), (0.80, "#FFF0CF")]))
    a.path(ellipse(1365, 700, 1500, 900), a.radial([(0, "#FFF6D8", 0.95), (0.5, "#FFF3BF", 0.45), (1, "#FFF3BF", 0)]))
    save("title-sky", a)
    for i, puffs in enumerate(
        (
            [(120, 130, 76), (220, 96, 92), (330, 120, 80), (420, 148, 52), (60, 158, 44)],
            [(90, 100, 56), (170, 76, 70), (256, 104, 54)],
            [(110, 140, 80), (230, 104, 100), (360, 92, 90), (480, 128, 86), (580, 156, 54), (50, 168, 42)],
        )
    ):
        w = max(x + r for x, y, r in puffs) + 30
        base = max(y + r for x, y, r in puffs) - 12
        d = "".join(ellipse(x, y, r) for x, y, r in puffs) + rrect(puffs[-1][0] - 10 if i < 2 else 40, base - 60, 10, 10, 5)
        a = Art(w, base + 50)
        a.path(d, "#7FB9D8", 0.35, 12, "translate(4 16)")
        for x, y, r in puffs:
            a.path(ellipse(x, y, r), a.radial([(0, "#FFFFFF"), (0.6, "#FFFFFF"), (1, "#E4F1FA")], 0.4, 0.3, 0.75))
        save(f"cloud-{i + 1}", a)
