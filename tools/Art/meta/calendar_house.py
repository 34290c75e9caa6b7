"""Christmas calendar: a gingerbread house with 24 doors; the second page is the same house in chocolate."""

from clay.ui import RAMP, poly
from toy import INK, H, Toy, W, backdrop, drips, smooth, taper, wedge


def fir(a, x, y, s, lit=False):
    with a.at(x, y, s):
        a.box(-26, -70, 52, 74, 10, "cocoa", 7)
        for i, w in enumerate((230, 184, 132)):
            b = -50 - i * 150
            d = f"M0 {b - 270}Q{w * 0.4} {b - 110} {w} {b - 24}Q0 {b + 44} {-w} {b - 24}Q{-w * 0.4} {b - 110} 0 {b - 270}Z"
            a.solid(d, "pine", 20, 0.3)
            a.tube(f"M{-w + 8} {b - 26}Q0 {b + 36} {w - 8} {b - 26}", "white", 24, 0.15)
            for k, t in enumerate((-0.5, 0.05, 0.52) if lit else ()):
                a.ball(w * t, b - 52 - k % 2 * 14, 21, 21, ("tomato", "gold", "sea")[(i + k) % 3])
        if lit:
            a.glow(0, -630, 170)
            a.star(0, -630, 64)


def cane(a, d, w):
    a.tube(d, "white", w)
    a.path(d, "none", 0.92, extra=f' stroke="#E8443C" stroke-width="{w}" stroke-dasharray="{w * 0.7} {w * 0.8}"')
    a.stroke(d, "#FFFFFF", w * 0.18, 0.7, 2, f"translate({-w * 0.2} {-w * 0.1})")


with backdrop("calendar-back") as a:
    a.wash("#101652", "#27389A", "#6C8CE0", h=1250)
    for color, y in (("#4FF0C0", 300), ("#C88CFF", 480)):
        a.path(taper([(-100, y + 100), (500, y - 110), (1300, y + 40), (2100, y - 130), (2850, y)], 200, 160), color, 0.3, 50)
    a.specks(50, 0, 0, W, 700, 13)
    a.path(f"M0 1080Q400 930 900 1100T1900 1080T{W} 1020V{H}H0Z", "#93B4EE")
    for x, y, s in ((90, 1130, 0.62), (420, 1090, 0.45), (2330, 1160, 0.5), (2650, 1120, 0.66)):
        fir(a, x, y, s)
    a.path(f"M0 1250Q600 1150 1365 1240T{W} 1220V{H}H0Z", a.fade("#FFFFFF", "#B4D0F8"))
    a.glow(1365, 1380, 1100, "#FFE8B0", 0.6, 170)
    a.specks(150, 0, 0, W, 1400, 9, seed=4, round=True)
with Toy("calendar-tree", 520, 840, 260, 810) as a:
    fir(a, 0, 0, 1, True)
with Toy("calendar-snowman", 500, 670, 250, 610) as a:
    a.ground(0, 0, 170, 0.25)
    a.tube("M-110 -240L-206 -320M-176 -296L-220 -290M110 -240L190 -290", "cocoa", 12)
    a.spoon(196, -330, 0.42, 8)
    a.ball(0, -140, 156, 146, "white")
    a.ball(0, -346, 114, 104, "white")
    a.solid(taper([(56, -260), (74, -200), (70, -140)], 50, 54), "tomato", 8)
    a.tube("M-88 -272Q0 -226 88 -272", "tomato", 46)
    a.face(0, -358, 0.95, "joy", False)
    a.stroke("M-20 -312Q0 -296 20 -312", INK, 5)
    a.solid(taper([(0, -338), (34, -336), (66, -330)], 28, 6), "orange", 4)
    a.ball(-6, -170, 14, 14, "leaf")
    a.ball(-6, -112, 14, 14, "honey")
    a.toque(-12, -424, 0.38, turn=-8, band="leaf")

for page, dough, roof in ((1, "ginger", "tomato"), (2, "cocoa", "mint")):
    with Toy(f"calendar-house-{page}", 2160, 1450, 1080, 1390, firstDoor=[-686, -690], doorStep=[196, 232], doors=[8, 3]) as a:
        a.box(500, -1290, 160, 330, 16, "wine", 14)
        a.solid(drips(480, 680, -1320, -1270, 3, 36, 2), "white", 9)
        a.solid(poly([(-850, -30), (-850, -880), (0, -1290), (850, -880), (850, -30)], 30), dough, 34, 0)
        a.specks(160, -820, -860, 1640, 800, 5, RAMP[dough][4], round=True)
        for flip in (False, True):
            with a.at(0, 0, 1, 0, flip):
                cane(a, "M836 -66V-860", 54)
                for i in reversed(range(9)):
                    a.ball(50 + i * 108, -1236 + i * 47, 66, 60, roof if i % 2 else "pink" if page == 1 else "cream", 0.35, 0.6)
                a.solid(
                    smooth(
                        [
                            (-20, -1366),
                            (300, -1236),
                            (640, -1086),
                            (960, -946),
                            (1000, -880),
                            (950, -850),
                            (880, -880),
                            (820, -900),
                            (760, -950),
                            (680, -952),
                            (610, -1016),
                            (520, -1026),
                            (450, -1086),
                            (360, -1094),
                            (290, -1156),
                            (200, -1166),
                            (130, -1226),
                            (30, -1240),
                            (-30, -1260),
                        ]
                    ),
                    "white",
                    16,
                    0.3,
                )
                for i, ramp in enumerate(("leaf", "honey", "plum", "tomato", "sea")):
                    a.ball(190 + i * 170, -1290 + i * 76, 34, 32, ramp)
        a.ball(0, -1310, 72, 72, "white")
        [a.path(wedge(62, t, t + 30, 0, -1310), "#E8443C") for t in range(0, 360, 60)]
        a.gloss(-24, -1340, 20, 9)
        a.stroke("M-770 -836" + "".join(f"Q{x + 35} -800 {x + 70} -836" for x in range(-770, 770, 70)), "#FFFBF2", 11)
        a.path(
            smooth([(-1010, 30), (-880, -56), (-640, -66), (-400, -44), (0, -60), (400, -44), (660, -68), (890, -54), (1010, 30), (0, 46)]),
            a.grad([(0, "#FFFFFF"), (0.55, "#F2F4FC"), (1, "#E4ECFA", 0)]),
        )

DOOR = "M-84 100V-26C-84 -132 84 -132 84 -26V100Z"
for ramp in ("tomato", "pine", "sea", "plum", "gold"):
    with Toy(f"calendar-door-{ramp}", 210, 250, 21, 125) as a:
        with a.at(84, 0):
            a.solid(DOOR, ramp, 12, 0.4)
            a.stroke("M-68 86V-26C-68 -110 68 -110 68 -26V86Z", "#FFFBF2", 7, 0.95, dash="1 14")
            a.gloss(-36, -66, 18, 7, 0.6)
            a.ball(52, 34, 9, 9, "gold")
            a.leaf(0, 64, 36, -72, "lime")
            a.leaf(0, 64, 36, 72, "lime")
            a.ball(0, 62, 9, 9, "white" if ramp == "tomato" else "tomato")
with Toy("calendar-niche", 220, 250) as a:
    a.stroke(DOOR, "#FFFBF2", 16)
    a.sunk(DOOR, "#FFB84A", "#FFF0B8", "#96402A", 12, 0)
    a.box(-98, 94, 196, 20, 10, "white", 5)
