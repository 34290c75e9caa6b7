"""Sale packs: for each occasion a sky and a toy that spills over with diamonds; and the merchant on his carpet."""

import random

from clay.ui import RAMP, ellipse, poly, rrect
from toy import INK, H, Toy, W, backdrop, drips, heart, polar, scallop, smooth, taper

STAND = 720, 1330  # where the toy stands on its sky
PARTY = ["tomato", "honey", "sea", "leaf", "plum"]
TRICOLOUR = ["navy", "white", "tomato"]


def toy(name):
    return Toy(f"pack-{name}", 1300, 1200, 650, 1110)


def sky(name, colours, light, floor, edge, dress=None):
    with backdrop(f"pack-{name}-back") as a:
        a.wash(*colours, h=1260)
        a.rays(STAND[0], 760, light, 0.42, 14, 1500)
        a.glow(STAND[0], 780, 760, light, 0.6)
        rnd = random.Random(len(name))
        for _ in range(26):
            a.path(ellipse(rnd.random() * W, rnd.random() * 1150, rnd.uniform(16, 64)), light, rnd.uniform(0.05, 0.14))
        a.specks(36, 0, 0, W, 1150, 15, seed=len(name))
        if dress:
            dress(a)
        a.path(f"M-20 1240Q{W / 2} 1090 {W + 20} 1240V{H}H-20Z", a.fade(*floor))
        a.stroke(f"M-20 1240Q{W / 2} 1090 {W + 20} 1240", light, 8, 0.45, 3)
        a.glow(*STAND, 760, light, 0.4, 150)
        a.vignette(edge, 0.5)


# Wares
def wares(a, y, s=1, sides=True):
    with a.at(0, y, s):
        if sides:
            a.put("ui/gift-sea", -240, -80, 320, -14)
            a.put("ui/heart-endless", 270, -130, 230, 14)
        a.put("ui/diamonds-5", 0, -30, 520)
        if sides:
            a.put("ui/coin", -200, 40, 150, -18)
            a.put("ui/coins-many", 280, 10, 250)


def spill(a, *xs):
    for i, x in enumerate(xs):
        a.put("ui/diamond", x, -14 + i % 2 * 26, 120 - i % 2 * 24, (-22, 18, 30)[i % 3])


def hamper(a, inside=None, s=1.15):
    with a.at(0, 0, s):
        a.pin("offer-hamper-back", 0, -20)
        if inside:
            inside()
        wares(a, -330, sides=not inside)
        a.pin("offer-hamper-front", 0, -20)


def balloon(a, x, y, r, ramp, to, is_heart=False):
    a.stroke(f"M{x} {y + r}Q{x - 40} {(y + to[1]) / 2} {to[0]} {to[1]}", "#FFF3DC", 5, 0.85)
    if is_heart:
        a.solid(heart(x, y, r * 1.15), ramp, r * 0.22, 0.15, a.round(ramp))
        a.gloss(x - r * 0.55, y - r * 0.5, r * 0.24, r * 0.12)
    else:
        a.solid(poly([(x, y + r), (x + 18, y + r * 1.15 + 22), (x - 18, y + r * 1.15 + 22)], 5), ramp, 4)
        a.ball(x, y, r, r * 1.17, ramp, 0.15)


def lantern(a, x, y, s, ramp="tomato", cord=500):
    with a.at(x, y, s):
        a.stroke(f"M0 {-cord}V-90", "#FFC02E", 6)
        a.glow(0, 0, 240, "#FFD070", 0.55)
        a.stroke("M0 90V140", "#FFC02E", 7)
        a.solid(poly([(-12, 132), (12, 132), (24, 236), (-24, 236)], 8), "gold", 6)
        a.ball(0, 0, 124, 100, ramp)
        a.glow(0, 6, 84, "#FFF0A0", 0.7)
        for r in (42, 88):
            a.stroke(ellipse(0, 0, r, 97), "#FFD45C", 4, 0.8)
        for q in (-112, 84):
            a.box(-52, q, 104, 28, 10, "gold", 6)


def firework(a, x, y, r, colour):
    a.glow(x, y, r * 1.2, colour, 0.35)
    for t in range(0, 360, 20):
        reach = r * (1 if t % 40 else 0.72)
        a.path(taper([polar(reach * k, t, x, y) for k in (0.25, 0.6, 0.9)], 2, r * 0.06), colour, 0.9)
        a.twinkle(*polar(reach * 1.08, t, x, y), r * 0.07)


def fireworks(*colours):
    return lambda a: [
        firework(a, *spot, colours[i % len(colours)])
        for i, spot in enumerate(((190, 330, 190), (1290, 480, 130), (2560, 520, 170), (2230, 170, 120), (520, 110, 100)))
    ]


def pennants(ramps):
    return lambda a: (a.bunting(-30, 330, 700, -30, 90, 7, ramps, 1.15), a.bunting(2030, -30, W + 30, 330, 90, 7, ramps, 1.15))


def clouds(a):
    for i, (x, y, w) in enumerate(((170, 560, 520), (1330, 420, 380), (2560, 640, 560))):
        a.put(f"ui/cloud-{i + 1}", x, y, w, opacity=0.85)


def moon(a, x, y, r):
    a.glow(x, y, min(r * 1.9, r + 90), "#FFF3BF", 0.8)
    a.path(ellipse(x, y, r), a.radial([(0, "#FFFDF0"), (0.7, "#FFF0B8"), (1, "#FFD978")], 0.4, 0.35, 0.75))
    for u, v, q in ((0.4, -0.4, 0.17), (-0.45, -0.2, 0.12), (0.1, 0.35, 0.2), (-0.15, -0.62, 0.08)):
        a.path(ellipse(x + u * r, y + v * r, q * r), "#F0C060", 0.35)


def both(*dresses):
    return lambda a: [dress(a) for dress in dresses]


def pumpkin(a, x, y, r, stalk=True):
    if stalk:
        a.tube(f"M{x} {y - r * 0.7}Q{x} {y - r} {x + r * 0.2} {y - r * 1.08}", "pine", r * 0.2)
    for u, w in ((-0.56, 0.46), (0.56, 0.46), (-0.3, 0.46), (0.3, 0.46), (0, 0.38)):
        a.ball(x + u * r, y, w * r, r * (0.78 - abs(u) * 0.14), "orange", 0.2, 0.4 if u < 0 else 0)


def bat(a, x, y, s, turn):
    for flip in (False, True):
        with a.at(x, y, s, turn, flip):
            a.solid("M0 -10C40 -60 100 -64 140 -20Q110 -20 104 14Q78 -6 62 28Q36 6 0 36Z", "ink", 6, 0)
            a.solid(poly([(8, -20), (28, -58), (32, -10)], 4), "ink", 3, 0)
    with a.at(x, y, s, turn):
        a.ball(0, 4, 36, 38, "ink", 0, 0.3)
        [a.path(ellipse(q, -2, 7, 9), "#FFE27A") for q in (-13, 13)]


def bouquet(a, x, y, flowers):
    for t in (-70, -25, 25, 70):
        a.leaf(x, y + 40, 220, t)
    for u, v, r, ramp in flowers:
        a.flower(x + u, y + v, r, ramp)


def bag(a, x, w, h, ramp, turn=0):
    with a.at(x, 0, 1, turn):
        a.tube(f"M{-w * 0.2} {-h + 50}C{-w * 0.24} {-h - 150} {w * 0.24} {-h - 150} {w * 0.2} {-h + 50}", "gold", 18)
        a.solid(poly([(-w * 0.44, -h), (w * 0.44, -h), (w / 2, 0), (-w / 2, 0)], 26), ramp, 22)
        a.box(-w * 0.45, -h, w * 0.9, 44, 14, "gold", 7)
        with a.at(0, -h * 0.44, w / 560):
            a.tube("M-80 110L80 -110", "gold", 34)
            [a.tube(ellipse(q * 84, q * 62, 42), "gold", 26) for q in (-1, 1)]


def gift_box(a, ramp, ribbon):
    a.ground(0, 0, 480, 0.45)
    wares(a, -540, 1)
    a.box(-370, -470, 740, 470, 50, ramp, 30)
    a.box(-66, -470, 132, 470, 8, ribbon, 12, fill=a.barrel(ribbon))
    for x, y in ((-260, -330), (-170, -150), (250, -310), (180, -120), (-290, -90)):
        a.star(x, y, 40, "white", 0.1)
    a.box(-392, -496, 784, 70, 26, ramp, 14)


# The occasions
sky("weekend", ("#2A86D8", "#6CCBF2", "#DDF8F0"), "#FFFBE0", ("#8FD860", "#2F8F55"), "#17507F", both(clouds, pennants(PARTY)))
with toy("weekend") as a:
    balloon(a, -500, -880, 104, "honey", (-400, -330))
    balloon(a, 500, -900, 112, "rose", (420, -330))
    hamper(a)
    a.put("icons/lollipop", -480, -470, 240, -22)
    spill(a, -470, 450, 550)

sky("one-off", ("#6A2490", "#C23C8E", "#FF8A8E"), "#FFE8B0", ("#A02C80", "#4A1460"), "#3A1050", pennants(["honey", "white", "sea"]))
with toy("one-off") as a:
    gift_box(a, "sea", "honey")
    a.bow(0, -420, 1.5, "honey")
    a.put("icons/stopwatch", 450, -150, 330, 12)
    spill(a, -470, -560)
    for x, y, r in ((-420, -930, 60), (60, -1010, 74), (440, -940, 50)):
        a.star(x, y, r)

sky(
    "christmas",
    ("#14246A", "#2A5CB0", "#8FD0F0"),
    "#EAF9FF",
    ("#FFFFFF", "#9CC4F0"),
    "#141E50",
    lambda a: (
        a.specks(110, 0, 0, W, 1200, 13, round=True),
        a.bunting(-30, 250, 760, -20, 90, 9, size=1.3),
        a.bunting(1970, -20, W + 30, 250, 90, 9, size=1.3),
        a.pin("calendar-tree", 2600, 1260, 0.8),
    ),
)
with toy("christmas") as a:
    a.pin("calendar-tree", -350, -130, 1.15)
    a.ground(40, 0, 520)
    with a.at(60, 0):
        wares(a, -430, 1.05)
        for x in (-220, 200):
            a.tube(f"M{x} -120V-24", "gold", 30)
        a.tube("M-400 -22H360C520 -22 540 -190 450 -190C400 -190 400 -120 450 -126", "gold", 32)
        rim = "M-450 -540C-330 -560 -330 -370 -170 -370H200C300 -370 310 -450 420 -450"
        a.solid(rim + "C450 -260 380 -100 240 -100H-240C-400 -100 -400 -360 -450 -540Z", "tomato", 28)
        a.tube(rim, "white", 56)
        for t in (-78, 78, 180):
            a.leaf(0, -236, 116, t, "pine", 1.2)
        for x, y in ((-22, -244), (22, -244), (0, -210)):
            a.ball(x, y, 24, 24, "gold")
    a.pin("calendar-snowman", -480, 40, 0.62)

sky("new-year", ("#120C3C", "#35208A", "#8A48C0"), "#FFE27A", ("#43288F", "#181143"), "#0C0828", fireworks("#FFD45C", "#FF8AC0", "#8FE0F0"))
with toy("new-year") as a:
    a.ball(0, -740, 330, 330, "gold")
    a.sunk(ellipse(0, -740, 280), "#FFFFFF", "#FBE8C8", "#B4501A")
    for t in range(0, 360, 30):
        a.stroke("M%.0f %.0fL%.0f %.0f" % (*polar(222, t, 0, -740), *polar(250, t, 0, -740)), "#6E3E2E", 14)
    a.tube("M0 -740V-900", "ink", 24)
    a.tube("M0 -740L-50 -950", "tomato", 16)
    a.ball(0, -740, 26, 26, "gold")
    a.ground(0, 0, 460, 0.5)
    with a.at(330, -380, 1, 24):
        a.solid("M-86 100V-150C-86 -240 -36 -250 -32 -400H32C36 -250 86 -240 86 -150V100Z", "pine", 16, fill=a.barrel("pine"))
        a.box(-42, -450, 84, 160, 26, "gold", 9)
        a.box(-70, -140, 140, 120, 20, "cream", 6)
        a.star(0, -80, 42)
    a.put("ui/gift-plum", -280, -470, 300, -16)
    wares(a, -400, 1.05, False)
    a.solid("M-380 -360H380L310 -40Q0 40 -310 -40Z", "silver", 26, fill=a.barrel("silver"))
    a.box(-410, -390, 820, 64, 32, "gold", 12)
    a.star(0, -170, 104)
    with a.at(-490, -10, 1, -12):
        a.solid(poly([(-110, 0), (0, -330), (110, 0)], 16), "rose", 14)
        [a.ball(x, y, 17, 17, "gold") for x, y in ((-40, -50), (40, -80), (-10, -150), (6, -220))]
        a.ball(0, -320, 36, 36, "sea")
    spill(a, 450, 550)

sky(
    "spring-festival",
    ("#7A0E2A", "#D0283A", "#FF8A4A"),
    "#FFE27A",
    ("#B02230", "#560C26"),
    "#470E30",
    lambda a: [lantern(a, *spot) for spot in ((130, 300, 1), (390, 140, 0.7), (2590, 480, 0.9), (2340, 130, 0.7))],
)
with toy("spring-festival") as a:
    a.ground(0, 0, 480, 0.5)
    for x, y, turn in ((-300, -640, -26), (300, -640, 26), (-120, -780, -9), (120, -780, 9)):
        with a.at(x, y, 1, turn):
            a.box(-125, -220, 250, 440, 26, "tomato", 14)
            a.solid("M-125 -200Q-125 -220 -100 -220H100Q125 -220 125 -200V-130Q0 -50 -125 -130Z", "wine", 9)
            a.ball(0, -84, 48, 48, "gold")
            a.box(-15, -99, 30, 30, 4, "wine", 3, 0)
    a.solid(ellipse(0, -390, 470, 90), "copper", 16)
    wares(a, -450, 1.15, False)
    a.put("ui/coins-many", -300, -420, 240)
    a.put("ui/coins-many", 300, -420, 240)
    rim = "M-540 -470C-400 -470 -300 -320 0 -320C300 -320 400 -470 540 -470"
    a.solid(rim + "C520 -280 400 -200 330 -50Q0 40 -330 -50C-400 -200 -520 -280 -540 -470Z", "gold", 36)
    a.tube(rim, "lemon", 44)
    a.gloss(-290, -230, 70, 20, 0.7, 40)
    a.solid(poly([(0, -268), (110, -158), (0, -48), (-110, -158)], 18), "tomato", 10)
    a.flower(0, -158, 60, "gold", 5, "tomato")
    for x, r in ((-470, 84), (470, 90), (570, 58)):
        a.ball(x, -r + 20, r, r * 0.9, "orange")
        a.leaf(x, -r * 1.75 + 20, 84, 60)

sky(
    "valentine",
    ("#B02270", "#F2688F", "#FFD3DE"),
    "#FFF4F6",
    ("#F58AAE", "#A82C68"),
    "#7E2259",
    lambda a: [
        a.path(heart(x, y, r), "#FFFFFF", 0.3)
        for x, y, r in ((130, 220, 80), (330, 90, 44), (90, 800, 56), (1340, 520, 50), (2600, 480, 84), (2330, 130, 56), (2660, 980, 50))
    ],
)
with toy("valentine") as a:
    balloon(a, -490, -900, 112, "plum", (-380, -300), True)
    balloon(a, 500, -940, 108, "gold", (380, -300), True)
    a.ground(0, 0, 480)
    a.solid(heart(0, -660, 440), "tomato", 40, fill=a.round("tomato"))
    a.stroke(heart(0, -660, 384), "#FFE4EA", 14, 0.9, dash="1 34")
    a.gloss(-240, -900, 80, 30)
    wares(a, -370, 1.05)
    a.box(-420, -310, 840, 310, 70, "pink", 26)
    a.solid(drips(-424, 424, -330, -262, 7, 80), "cocoa", 12)
    a.solid(heart(0, -130, 92), "tomato", 14)
    bouquet(a, -470, -110, ((-50, 30, 86, "tomato"), (60, 50, 74, "white"), (10, -70, 80, "wine")))
    spill(a, 470, 560)

sky(
    "halloween",
    ("#1A0E3C", "#56248C", "#E0702A"),
    "#FFC070",
    ("#43286A", "#170F2C"),
    "#10082A",
    lambda a: (
        moon(a, 230, 300, 170),
        [bat(a, *spot) for spot in ((330, 370, 0.9, -12), (2560, 460, 1, 14), (2330, 140, 0.7, -8), (1330, 430, 0.6, 10))],
    ),
)
with toy("halloween") as a:
    with a.at(400, -830, 1, 12):
        a.solid("M-130 150C-170 -220 170 -220 130 150Q100 200 66 150Q34 204 0 150Q-34 204 -66 150Q-100 200 -130 150Z", "white", 20)
        a.face(0, -20, 1.1)
    a.ground(0, 0, 500, 0.5)
    a.put("icons/lollipop", -340, -740, 300, -24)
    a.put("icons/sweets", 270, -630, 280, 16)
    wares(a, -660, 1.15, False)
    pumpkin(a, 0, -330, 440, False)
    for d in (
        poly([(-260, -350), (-160, -500), (-80, -350)], 14),
        poly([(260, -350), (160, -500), (80, -350)], 14),
        poly([(-40, -280), (0, -350), (40, -280)], 8),
        poly(
            [
                (-290, -260),
                (-150, -220),
                (-120, -170),
                (-70, -210),
                (70, -210),
                (120, -170),
                (150, -220),
                (290, -260),
                (190, -110),
                (50, -74),
                (0, -124),
                (-50, -74),
                (-190, -110),
            ],
            10,
        ),
    ):
        a.sunk(d, "#FFC02E", "#FFF7C9", "#7D2A10", 12, 0.3)
    pumpkin(a, -500, -70, 130)
    spill(a, 470, 560)
    bat(a, -400, -990, 1, -14)

sky(
    "thanksgiving",
    ("#8A3420", "#E08A2E", "#FFE2A0"),
    "#FFF3BF",
    ("#B9743E", "#54291D"),
    "#54291D",
    lambda a: [
        a.leaf(x, y, 130, x * 7 % 360, ("tomato", "honey", "orange")[i % 3], 1.3)
        for i, (x, y) in enumerate(((110, 170), (330, 110), (150, 480), (90, 860), (1330, 500), (2330, 150), (2600, 430), (2660, 860)))
    ],
)
with toy("thanksgiving") as a:
    hamper(
        a,
        lambda: (
            [a.leaf(0, -300, 500, t, ("tomato", "honey", "orange")[i % 3], 0.55) for i, t in enumerate((-75, 75, -50, 50, -25, 25))],
            a.ball(-280, -340, 84, 80, "tomato"),
            a.ball(280, -340, 84, 80, "lime"),
        ),
    )
    pumpkin(a, -450, -110, 180)
    a.solid("M300 -90H620L580 20H340Z", "bun", 14)
    a.ball(460, -96, 172, 62, "ginger")
    a.stroke("M360 -124L440 -56M430 -142L520 -60M510 -142L580 -84M350 -80L460 -146M430 -52L550 -128", "#FFE0A0", 14)

sky(
    "mid-autumn",
    ("#0E1A4A", "#24488C", "#5A8CC0"),
    "#FFF0B8",
    ("#2A5A7A", "#0E2444"),
    "#0A1030",
    lambda a: [lantern(a, *spot, "orange") for spot in ((120, 260, 0.85), (2600, 480, 0.85), (2340, 130, 0.65))],
)
with toy("mid-autumn") as a:
    moon(a, 0, -690, 330)
    a.ground(0, 0, 500, 0.5)
    wares(a, -400, 1.05)
    a.box(-400, -330, 800, 330, 60, "wine", 26)
    a.box(-424, -350, 848, 60, 26, "gold", 10)
    for x, y, r in ((0, -150, 124), (470, -90, 130)):
        a.solid(scallop(r, 12, 0.12, x, y), "ginger", 14, lip=14)
        a.stroke(ellipse(x, y, r * 0.68), "#96502A", 7, 0.7)
        a.flower(x, y, r * 0.54, "bun", 6, "ginger")
    with a.at(-460, 10):
        a.ball(0, -110, 130, 120, "white")
        for x, turn in ((-46, -14), (46, 14)):
            a.leaf(x, -330, 230, turn, "white", 0.8)
            a.leaf(x, -360, 160, turn, "pink", 0.6, 0)
        a.ball(0, -270, 120, 104, "white")
        a.face(0, -276, 1, "calm")
        [a.ball(x, -14, 52, 30, "white") for x in (-66, 66)]

sky(
    "mothers-day",
    ("#8A55C0", "#E8A0D8", "#FFE8E0"),
    "#FFF8EA",
    ("#A8E080", "#3A9A66"),
    "#5A2F8C",
    both(clouds, pennants(["rose", "white", "plum"])),
)
with toy("mothers-day") as a:
    hamper(
        a,
        lambda: [
            bouquet(
                a, q * 290, -400, ((q * 70, 50, 90, "rose"), (-q * 40, 60, 76, "white"), (q * 20, -80, 96, "plum" if q < 0 else "tomato"))
            )
            for q in (-1, 1)
        ],
    )
    a.put("butterfly", -470, -860, 190, -20)
    a.put("butterfly", 460, -930, 150, 20)
    spill(a, -480, -570)
    with a.at(450, -90, 1, 12):
        a.box(-120, -110, 240, 200, 20, "white", 10)
        a.solid(heart(0, -8, 70), "rose", 10)

sky("fathers-day", ("#14406A", "#2A8CA8", "#B8F0E0"), "#FFF8EA", ("#C08A54", "#54291D"), "#102848", pennants(["navy", "honey", "mint"]))
with toy("fathers-day") as a:
    a.ground(0, 0, 500, 0.45)
    a.tube("M-330 -380V-800Q-330 -880 -250 -880H250Q330 -880 330 -800V-380", "steel", 46)
    a.box(-150, -916, 300, 72, 34, "tomato", 12)
    a.spoon(-380, -520, 1.4, -20, "silver")
    a.fork(390, -520, 1.4, 20, "silver")
    a.put("icons/trophy", -220, -520, 280, -12)
    wares(a, -450, 1.1, False)
    a.box(-440, -390, 880, 390, 50, "navy", 28)
    a.box(-460, -410, 920, 70, 26, "steel", 12)
    for flip in (False, True):
        with a.at(0, -190, 1.15, 0, flip):
            a.solid("M0 -30C70 -100 130 10 200 -10Q230 -20 226 -56C280 50 110 120 0 30Z", "cocoa", 12)
    spill(a, -510, 500, 580)

sky(
    "independence",
    ("#101A54", "#2A4CA8", "#E0788A"),
    "#FFFFFF",
    ("#3056AE", "#141E50"),
    "#0C1038",
    both(fireworks("#FF8A70", "#FFFFFF", "#8FC0FF"), pennants(TRICOLOUR)),
)
with toy("independence") as a:
    a.ground(0, 0, 420, 0.5)
    wares(a, -660, 0.95)
    crown = "M-290 -560H290L330 -40Q0 40 -330 -40Z"
    a.solid(crown, "white", 24)
    with a.inside(crown):
        [a.box(x, -580, 84, 620, 4, "tomato", 10, 0) for x in range(-354, 300, 156)]
    a.box(-304, -540, 608, 190, 14, "navy", 14)
    [a.star(x, -430, 54, "white") for x in (-200, 0, 200)]
    a.tube("M-450 -590Q0 -500 450 -590", "white", 76)
    for x, turn, ramp in ((-480, -12, "tomato"), (480, 12, "navy")):
        with a.at(x, 10, 1, turn):
            a.tube("M0 0V-160", "wood", 16)
            a.box(-50, -340, 100, 210, 14, ramp, 10, fill=a.barrel(ramp))
            a.solid(poly([(-72, -330), (0, -460), (72, -330)], 10), "gold", 9)
            a.star(0, -230, 36, "white")

sky("bastille", ("#24489E", "#78A8F0", "#FFE8E8"), "#FFFFFF", ("#D8C8B8", "#7A6A80"), "#1F3478", both(clouds, pennants(TRICOLOUR)))
with toy("bastille") as a:
    with a.at(-380, -360, 1, -14):
        for i, ramp in enumerate(TRICOLOUR):
            a.box(i * 110 - 4, -640 + i % 2 * 14, 118, 230, 10, ramp, 10)
        a.tube("M0 100V-650", "wood", 20)
        a.ball(0, -660, 22, 22, "gold")

    def loaves():
        for x, turn in ((200, 16), (270, 32)):
            with a.at(x, -280, 1, turn):
                a.box(-52, -440, 104, 480, 52, "bun", 16)
                a.stroke("".join(f"M-24 {y}L24 {y - 36}" for y in range(-350, -60, 84)), "#FFF0C8", 16)
        a.put("ui/gift-tomato", -240, -370, 280, -14)

    hamper(a, loaves, 1.1)
    [a.solid(scallop(r, 14, 0.1, 190, -160), ramp, 8) for r, ramp in ((110, "tomato"), (76, "white"), (42, "navy"))]
    spill(a, -470, 460, 550)

sky(
    "black-friday",
    ("#0C0820", "#281F42", "#6A2490"),
    "#FFD45C",
    ("#3C3358", "#0C0820"),
    "#05030F",
    lambda a: (a.bunting(-30, 250, 760, -20, 90, 9, size=1.3), a.bunting(1970, -20, W + 30, 250, 90, 9, size=1.3)),
)
with toy("black-friday") as a:
    balloon(a, -470, -900, 108, "gold", (-420, -380))
    balloon(a, 480, -930, 108, "tomato", (420, -380))
    a.ground(0, 0, 560, 0.6)
    wares(a, -660, 0.9)
    bag(a, 0, 700, 600, "ink")
    bag(a, -440, 330, 340, "tomato", -6)
    bag(a, 450, 300, 300, "plum", 7)

# Offers without a season
sky("welcome", ("#1C6AB8", "#4FC8E0", "#FFF0C8"), "#FFFBE0", ("#FFD978", "#D07A2A"), "#1C437F", both(clouds, pennants(PARTY)))
with toy("welcome") as a:
    balloon(a, -500, -860, 104, "sea", (-380, -400))
    balloon(a, 510, -880, 104, "leaf", (380, -400))
    gift_box(a, "tomato", "honey")
    a.bow(0, -420, 1.5, "honey")
    a.toque(0, -780, 0.62, turn=-8)
    spill(a, -470, 470, 560)


def coins(a, y, rows):
    for row in range(rows):
        for i in range(row + 1):
            a.put("ui/coin", (i - row / 2) * 128, y - (rows - row) * 66, 176, (row * 5 + i * 3) * 23 % 70 - 35)


def chest(a, ramp, fill):
    a.ground(0, 0, 500, 0.45)
    a.box(-400, -900, 800, 520, 130, "gold", 20)
    a.sunk(rrect(-350, -850, 700, 460, 96), RAMP[ramp][4], RAMP[ramp][2], "#1A0C36")
    a.glow(0, -560, 420)
    fill()
    a.box(-420, -410, 840, 410, 50, ramp, 28)
    [a.box(x, -410, 90, 414, 16, "gold", 12) for x in (-330, 240)]
    a.box(-444, -430, 888, 80, 30, "gold", 13)
    a.box(-86, -400, 172, 190, 50, "gold", 14)
    a.path(ellipse(0, -324, 24) + poly([(-10, -320), (10, -320), (20, -256), (-20, -256)], 4), "#7C4526")


with toy("chest") as a:
    chest(a, "plum", lambda: wares(a, -480, 1.1))
    spill(a, -490, 500, 580)
with toy("hoard") as a:
    chest(a, "tomato", lambda: coins(a, -360, 5))
    a.crown(0, -740, 1.5, -8)
    a.put("ui/coins-many", -480, -90, 280)
    a.put("ui/coins-few", 500, -70, 240)
with toy("sack") as a:
    a.ground(0, 0, 440, 0.45)
    coins(a, -560, 4)
    a.solid("M-250 -600C-470 -300 -440 10 0 10C440 10 470 -300 250 -600Z", "leaf", 40)
    a.tube("M-280 -596Q0 -520 280 -596", "pine", 96)
    a.put("ui/coin", 0, -250, 330)
    a.put("ui/coins-many", -450, -90, 280)
    a.put("ui/coins-few", 460, -70, 240)
with toy("cup") as a:
    a.ground(0, 0, 480, 0.45)
    a.solid(ellipse(0, -40, 480, 70), "white", 16)
    a.tube("M300 -430C540 -470 520 -190 260 -190", "rose", 64)
    wares(a, -570, 1.15, False)
    a.solid("M-350 -520H350C350 -220 260 -50 0 -50C-260 -50 -350 -220 -350 -520Z", "rose", 36)
    a.box(-370, -546, 740, 60, 30, "gold", 11)
    a.solid(heart(0, -290, 110), "white", 14)
    spill(a, -520, 540)
with Toy("pack-endless", 96, 48) as a:
    a.stroke("M0 0C14 -22 38 -18 38 0C38 18 14 22 0 0C-14 -22 -38 -18 -38 0C-38 18 -14 22 0 0Z", "#1C437F", 8)

sky("quiet", ("#146A7A", "#3CC0B0", "#E0FFE8"), "#FFFFFF", ("#58C0A0", "#14606A"), "#0C3E3E", clouds)
with toy("quiet") as a:
    a.ground(0, 0, 440, 0.45)
    a.put("ads/television-set", 0, 30, 960, foot=True)
    a.face(-72, -350, 2.6, "joy")
    a.path(ellipse(330, -800, 200), "#FFFFFF", 0.95)
    a.solid(poly([(270, -900), (440, -800), (270, -700)], 20), "sea", 12)
    a.tube("M190 -940L470 -660", "tomato", 50)
    a.tube(ellipse(330, -800, 205), "tomato", 54)
    spill(a, -480, 470, 560)

sky("day", ("#2A86D8", "#7CD4F4", "#FFF0C8"), "#FFFBE0", ("#FFE0A0", "#D8964A"), "#1C437F", both(clouds, pennants(PARTY)))
sky(
    "night",
    ("#120C3C", "#2A2C86", "#7A58C0"),
    "#C8C0FF",
    ("#5A4AA0", "#1E1650"),
    "#0C0828",
    lambda a: (moon(a, 210, 400, 120), a.bunting(-30, 250, 760, -20, 90, 9, size=1.3), a.bunting(1970, -20, W + 30, 250, 90, 9, size=1.3)),
)

# The ground of a toy in the hub
for ramp in ("sea", "plum", "tomato", "rose"):
    with Toy(f"pack-rosette-{ramp}", 300, 300, 150, 156) as a:
        a.solid(scallop(124, 14, 0.1), "white", 9, 0.4, lip=7)
        a.sunk(ellipse(0, 0, 99), *RAMP[ramp][2:5], 8)
        with a.inside(ellipse(0, 0, 99)):
            a.rays(0, 0, RAMP[ramp][0], 0.7, 10, 130)

# The merchant: a fox in a turban, who travels by carpet
with Toy("merchant-carpet", 1240, 380, 620, 150) as a:
    for q in (-1, 1):
        for i in range(5):
            a.tube(
                f"M{q * (440 + i * 24)} {-60 + i * 36}Q{q * (480 + i * 24)} {-70 + i * 36} {q * (496 + i * 24)} {-40 + i * 36}",
                "gold",
                14,
                0,
            )
    a.solid("M-440 -80C-240 -130 240 -20 440 -80L550 100C260 190 -260 70 -550 110Z", "wine", 18, lip=20)
    a.stroke("M-410 -50C-240 -90 240 10 420 -46L486 82C260 150 -260 40 -486 78Z", "#FFD45C", 13, dash="34 26")
with Toy("merchant-body", 1100, 720, 550, 680) as a:
    tail = "M-150 -40C-460 -20 -520 -300 -430 -500C-330 -420 -170 -330 -150 -40Z"
    a.solid(tail, "orange", 24)
    with a.inside(tail):
        a.solid(poly([(-520, -540), (-300, -540), (-300, -370), (-370, -390), (-390, -320), (-440, -360), (-520, -300)], 10), "cream", 10)
    with a.at(330, 0):
        a.put("ui/diamonds-5", 0, -320, 340)
        a.solid("M-140 -290C-240 -120 -200 10 0 10C200 10 240 -120 140 -290Z", "bun", 24)
        a.tube("M-150 -284Q0 -240 150 -284", "ginger", 50)
        a.stroke("M-40 -150C-40 -216 54 -210 40 -146C32 -120 0 -120 0 -86M0 -42V-41", "#7A3AB0", 26)
    a.solid("M-110 -420H110C200 -300 250 -120 230 -30Q0 40 -230 -30C-250 -120 -200 -300 -110 -420Z", "plum", 28)
    a.solid(poly([(-70, -420), (70, -420), (0, -190)], 14), "cream", 10)
    a.tube("M-190 -150Q0 -100 190 -150", "gold", 44)
    for q in (-1, 1):
        a.solid(smooth([(q * 10, 0), (q * 50, -60), (q * 150, -50), (q * 210, -84), (q * 190, 10)]), "mint", 10)
    a.tube("M130 -350Q230 -280 210 -220", "plum", 90)
    a.ball(206, -206, 50, 46, "orange")
    a.tube("M-130 -350Q-240 -290 -290 -380", "plum", 90)
    a.ball(-300, -410, 52, 48, "orange")
    a.glow(-320, -540, 140, "#D8F8FC")
    a.put("ui/diamond", -320, -530, 180, -12)
with Toy("merchant-head", 700, 760, 350, 700) as a:
    for q in (-1, 1):
        a.solid(poly([(q * 110, -330), (q * 290, -490), (q * 236, -220)], 24), "orange", 16)
        a.path(poly([(q * 170, -320), (q * 258, -420), (q * 226, -270)], 12), "#7D2A3A", 0.8)
    head = (
        "M0 -370C150 -370 210 -270 220 -200L280 -130C220 -30 100 10 0 10C-100 10 -220 -30 -280 -130L-220 -200C-210 -270 -150 -370 0 -370Z"
    )
    a.solid(head, "orange", 26)
    with a.inside(head):
        a.solid("M-290 -140C-170 -170 -70 -150 0 -110C70 -150 170 -170 290 -140V30H-290Z", "cream", 14, 0)
    a.face(0, -186, 1.6, "wink", False, 56)
    a.stroke("M-56 -64Q-26 -36 0 -72Q26 -36 56 -64", INK, 9)
    a.ball(0, -102, 32, 23, "ink")
    a.leaf(10, -420, 260, 14, "mint", 0.8)
    a.ball(0, -400, 170, 110, "plum")
    a.tube("M190 -310Q60 -330 -130 -440", "plum", 90)
    a.tube("M-190 -310Q-60 -330 130 -440", "plum", 90)
    a.ball(0, -366, 52, 58, "gold")
    a.ball(0, -366, 32, 38, "tomato")
sky(
    "mystery",
    ("#140C44", "#43288F", "#C058A8"),
    "#E0C8FF",
    ("#D08A70", "#4A2460"),
    "#0C0828",
    lambda a: (moon(a, 190, 300, 110), lantern(a, 2600, 480, 0.8, "plum"), lantern(a, 2350, 130, 0.6, "mint")),
)
with toy("mystery") as a:
    a.ground(0, 30, 440)
    a.pin("merchant-carpet", 0, -150, 1)
    a.pin("merchant-body", -10, -110, 1)
    a.pin("merchant-head", -10, -470, 0.9)
