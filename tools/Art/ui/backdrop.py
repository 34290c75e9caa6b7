"""The island behind panels that stand alone."""

import random

from clay.numbers import hundredths as n
from clay.ui import Art, ellipse
from ui.kit import EO, save
from ui.title import smooth


def island():
    W, H = 2731, 1536
    a = Art(W, H)
    a.path(f"M0 0H{W}V{H}H0Z", a.grad([(0, "#8FE0EC"), (0.5, "#66CBE4"), (1, "#48B4DA")], 0.1, 0, 0.5, 1))
    rnd = random.Random(4)
    for i in range(70):
        x, y = rnd.uniform(0, W), rnd.uniform(0, H)
        w = rnd.uniform(40, 90)
        a.stroke(f"M{n(x)} {n(y)}q{n(w / 2)} -16 {n(w)} 0", "#C9F4F8", 7, 0.5)
    land = smooth(
        [
            (-80, 420),
            (240, 250),
            (620, 300),
            (900, 170),
            (1340, 210),
            (1700, 130),
            (2100, 220),
            (2560, 170),
            (2900, 380),
            (2880, 900),
            (2500, 1130),
            (2260, 1290),
            (1800, 1250),
            (1420, 1370),
            (980, 1300),
            (640, 1390),
            (220, 1250),
            (-100, 1330),
        ],
        1,
    )
    a.path(land, "#FFFFFF", 0.55, 0, "", ' stroke="#ffffff" stroke-width="120" stroke-linejoin="round"')
    a.path(land, "#BFF0F4", 1, 0, "", ' stroke="#BFF0F4" stroke-width="92" stroke-linejoin="round"')
    a.path(land, "#2269A8", 0.3, 16, "translate(4 34)", ' stroke="#2269A8" stroke-width="56" stroke-linejoin="round"')
    a.path(land, "#D9B07A", 1, 0, "translate(0 16)", ' stroke="#D9B07A" stroke-width="60" stroke-linejoin="round"')
    a.path(land, "#FBE8C0", 1, 0, "", ' stroke="#FBE8C0" stroke-width="60" stroke-linejoin="round"')
    a.path(land, "#4E9A55", 0.5, 4, "translate(0 10)")
    a.path(land, a.grad([(0, "#C2E994"), (0.5, "#A3DA82"), (1, "#86CB74")], 0.1, 0, 0.4, 1))
    a.open(a.clip(land))
    a.path(a.outside(land), "#EEFBC6", 0.9, 8, "translate(5 12)", EO)
    for i in range(16):
        x, y = rnd.uniform(100, W - 100), rnd.uniform(260, 1250)
        a.path(ellipse(x, y, rnd.uniform(90, 220), rnd.uniform(50, 110)), "#D6F1A6" if i % 2 else "#74BE6A", 0.35, 26)
    # lake and brook
    lake = smooth([(1980, 820), (2120, 750), (2330, 790), (2360, 920), (2200, 1010), (2030, 960)], 0.5)
    a.path(lake, "#FBE8C0", 1, 0, "", ' stroke="#FBE8C0" stroke-width="34"')
    a.path(lake, a.grad([(0, "#66CBE4"), (1, "#A9ECF4")]))
    a.open(a.clip(lake))
    a.path(a.outside(lake), "#2F7FB0", 0.5, 10, "translate(4 14)", EO)
    a.close()
    # the road
    road = "M-60 1010C220 980 330 760 560 760C820 760 800 1060 1080 1080C1380 1100 1360 760 1160 640C1000 540 1120 380 1380 400C1700 430 1640 760 1740 1000C1800 1140 2060 1170 2280 1100C2560 1010 2520 660 2320 560C2160 480 2240 330 2460 340"
    a.stroke(road, "#6BA85C", 96, 0.55, 5, "translate(2 13)")
    a.stroke(road, "#D9B585", 90, 1, 0, "translate(0 8)")
    a.stroke(road, "#F8E6C4", 88)
    a.stroke(road, "#FFF6E2", 56, 0.8, 6)
    a.close()
    save("backdrop-island", a)
