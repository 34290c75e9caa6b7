"""Entry buttons of the hub: events stand on a round medal, offers on a rosette."""

from clay.ui import RAMP, ellipse, poly, rrect
from toy import INFO, Toy, drips, plate, polar, scallop


def arrow(a, d, tip, turn, ramp):
    a.tube(d, ramp, 20)
    with a.at(*tip, 1, turn):
        a.solid(poly([(0, -34), (30, 14), (-30, 14)], 8), ramp, 5)


def twice(a, x, y):
    a.ball(x, y, 46, 42, "tomato")
    a.stroke(
        f"M{x - 28} {y - 4}L{x - 10} {y + 16}M{x - 10} {y - 4}L{x - 28} {y + 16}M{x + 3} {y - 12}C{x + 6} {y - 28} {x + 34} {y - 22} {x + 24} {y - 4}L{x + 4} {y + 17}H{x + 28}",
        "#FFFFFF",
        8,
    )


def screen(a):
    a.tube("M-34 -104L0 -64L38 -108", "silver", 9)
    a.box(-96, -68, 192, 150, 36, "orange", 12)
    a.sunk(rrect(-76, -48, 152, 110, 24), "#35A9D8", "#8FE0F0", "#1C437F", 7)
    a.solid(poly([(-22, -26), (38, 7), (-22, 40)], 10), "white", 5)


def small_wheel(a, flavour, x, y, k):
    a.put(f"wheel-{flavour}-8", x, y, 920 * k)
    a.put("wheel-rim", x, y + 10 * k, 1180 * k)
    a.ball(x, y, 110 * k, 110 * k, "gold")
    [a.ball(*polar(488 * k, t, x, y), 26 * k, 26 * k, "lemon", 0) for t in range(0, 360, 30)]


def card(a, x, turn, ramp):
    with a.at(x, 0, 1, turn):
        a.box(-56, -82, 112, 164, 18, "white", 6)
        a.box(-46, -72, 92, 144, 12, ramp, 6, 0)
        a.star(0, 0, 36)


def rainbow(a):
    for i, ramp in enumerate(("tomato", "honey", "leaf", "sea")):
        r = 104 - i * 20
        a.tube(f"M{-r} 30C{-r} {30 - r * 1.45} {r} {30 - r * 1.45} {r} 30", ramp, 22, 0.1)
    for x in (-78, 78):
        a.put("ui/cloud-2", x, 38, 124)
    a.put("ui/heart", 0, 44, 108)


def cake(a):
    a.solid(ellipse(0, 80, 112, 20), "white", 5)
    a.box(-90, 0, 180, 80, 20, "bun", 9)
    a.solid(drips(-94, 94, -8, 24, 5, 22), "pink", 6)
    a.box(-58, -52, 116, 52, 16, "bun", 7)
    a.solid(drips(-62, 62, -60, -36, 3, 18, 3), "white", 5)
    for x in (-22, 22):
        a.tube(f"M{x} -62V-92", "sea", 12)
        a.glow(x, -112, 32)
        a.leaf(x, -98, 34, 0, "honey")


def puzzle(a):
    with a.at(0, 4, 1.05, -12):
        a.solid(
            "M-70 -60H-20C-50 -120 50 -120 20 -60H66V-16C126 -46 126 54 66 24V72H20C44 18 -44 18 -20 72H-70V24C-18 48 -18 -40 -70 -16Z",
            "lemon",
            11,
            lip=7,
        )
        a.gloss(-40, -42, 16, 6)


def festival(a):
    a.solid(poly([(-104, -30), (-36, -52), (36, -30), (104, -52), (104, 64), (36, 86), (-36, 64), (-104, 86)], 8), "cream", 8)
    a.path(poly([(-36, -52), (36, -30), (36, 86), (-36, 64)], 2), "#9BE07A", 0.7)
    a.stroke("M-80 52Q-30 0 10 44T76 10", "#F0523D", 7, dash="1 15")
    a.put("map/balloon", 10, -44, 116)


def sofa(a):
    a.tube("M-62 60V86M62 60V86", "wood", 16)
    a.box(-76, -76, 152, 130, 46, "rose", 14)
    a.box(-66, 16, 132, 52, 20, "pink", 8)
    [a.box(x, -10, 46, 84, 22, "rose", 9) for x in (-104, 58)]
    a.star(0, -26, 32)


def stocks(a):
    for i, h in enumerate((50, 84, 120)):
        a.box(-82 + i * 58, 84 - h, 48, h, 12, "gold", 7)
    arrow(a, "M-92 -4L-40 -52L-6 -28L58 -84", (64, -90), 48, "lime")


def tower(a):
    y = 84
    for i in range(1, 6):
        a.put(f"burger-{i}", 0, y - 150 * 0.25, 1060 * 0.25)
        y -= INFO[f"burger-{i}"]["rise"] * 0.23


def exchange(a):
    a.put("ui/coin", -42, 26, 126)
    a.ball(46, -22, 54, 54, "sea")
    a.put("guild-sign-7", 46, -24, 74)
    arrow(a, "M-84 -40Q-76 -84 -34 -88", (-24, -88), 90, "lime")
    arrow(a, "M88 46Q78 86 40 88", (30, 88), -90, "lime")


def lens(a):
    for x, t, ramp in ((-46, -10, "tomato"), (46, 10, "lime")):
        with a.at(x, -16, 1, t):
            a.box(-52, -62, 104, 124, 14, "white", 6)
            a.path(rrect(-42, -52, 84, 104, 8), "#8FE0F0")
            a.ball(0, 0, 28, 27, ramp)
    a.tube("M56 62L92 98", "cocoa", 22)
    a.path(ellipse(22, 26, 48), "#FFFFFF", 0.4)
    a.tube(ellipse(22, 26, 48), "gold", 15)


def bandit(a):
    a.tube("M90 30Q112 26 112 -40", "silver", 11)
    a.ball(112, -50, 17, 17, "tomato")
    a.solid("M-76 -50C-76 -120 76 -120 76 -50Z", "gold", 8)
    a.box(-94, -58, 188, 146, 30, "tomato", 12)
    a.box(-80, -40, 160, 82, 16, "gold", 5)
    a.star(0, -76, 20, "white")
    for x in (-48, 0, 48):
        a.path(rrect(x - 22, -31, 44, 64, 8), "#FFFBF2")
        a.put("ui/diamond", x, 2, 46)


def advent(a):
    a.solid(poly([(-80, 88), (-80, -16), (0, -84), (80, -16), (80, 88)], 10), "ginger", 10)
    a.tube("M-102 -6L0 -94L102 -6", "white", 30)
    [a.ball(x, -96 + abs(x) * 0.86, 11, 11, r) for x, r in ((-70, "leaf"), (-36, "tomato"), (0, "gold"), (36, "tomato"), (70, "leaf"))]
    a.put("calendar-door-tomato", 0, 34, 110)


def hamper(a):
    a.put("offer-hamper-back", 0, -16, 270)
    a.put("ui/gift-sea", -44, -20, 110, -12)
    a.put("ui/diamond", 42, -12, 100, 12)
    a.put("offer-hamper-front", 0, 50, 270)


def bloom(a):
    for size, ramp, turn in ((108, "rose", 18), (88, "pink", 0)):
        [a.leaf(0, -12, size, t + turn, ramp, 0.9) for t in range(0, 360, 36)]
    a.ball(0, -12, 50, 50, "lemon")
    a.face(0, -16, 0.5)


def sack(a):
    a.solid("M-30 -50C-110 0 -110 90 0 90C110 90 110 0 30 -50L54 -96Q0 -80 -54 -96Z", "plum", 14)
    a.tube("M-34 -50H34", "gold", 15)
    a.stroke("M-22 0C-22 -34 30 -30 22 2C18 16 0 16 0 34M0 60V61", "#FFE27A", 15)


def of(*parts):
    return lambda a: [part(a) if callable(part) else a.put(*part) for part in parts]


EVENTS = {
    "pass": ("rose", of(("pass-ticket-silver", 8, -30, 220, 10), ("pass-ticket-golden", 0, 18, 260, -12))),
    "mini-pass": ("sea", of(("pass-ticket-free", 0, 0, 260, -12))),
    "win-double": ("plum", of(("pass-ticket-golden", -4, -14, 240, -12), lambda a: twice(a, 56, 46))),
    "golden-hat": ("wine", of(("hat-golden", 0, -14, 244))),
    "tournament": (
        "plum",
        of(
            lambda a: a.laurel(0, 4, 84, "lime", 0.44, 14, 104, 5),
            ("medal-1", 0, 6, 170),
            lambda a: a.star(0, -8, 40, "white"),
            lambda a: a.crown(0, -64, 0.42),
        ),
    ),
    "rainbow-rush": ("navy", rainbow),
    "fruit-run": ("sea", of(("runner-apple-run1", 0, -22, 260))),
    "guild-cup": ("navy", of(("arena-cup", 0, -10, 230))),
    "top-rank": ("sea", of(("ui/icon-rank", 0, -10, 230))),
    "burger": ("honey", tower),
    "green-house": ("mint", of(lambda a: [a.leaf(0, 84, 120, t) for t in (-64, 64)], bloom)),
    "stock": ("pine", stocks),
    "challenge": ("tomato", of(("map/restaurant-diner", 0, -4, 230), lambda a: a.star(0, -42, 17), ("run-flag", 76, -66, 90))),
    "lucky-wheel": ("plum", of(lambda a: small_wheel(a, "berry", 0, 0, 0.19), ("wheel-pointer", 0, -90, 66))),
    "flip-card": ("mint", of(lambda a: card(a, -44, -18, "plum"), lambda a: card(a, 40, 14, "tomato"))),
    "anniversary": ("plum", cake),
    "puzzle": ("sea", puzzle),
    "festival-map": ("orange", festival),
    "festival-tasks": ("pine", of(("ui/icon-tasks", 0, 0, 186, -6), lambda a: a.bow(44, -76, 0.44, turn=18))),
    "decoration-shop": ("mint", sofa),
    "watch-ads": ("navy", of(screen, ("ui/coin", 70, 56, 92))),
    "differences": ("orange", lens),
    "slot-machine": ("mint", bandit),
    "local": ("rose", of(("icon-sign-in", 0, -4, 230, -6))),
}
OFFERS = {
    "calendar": ("navy", advent),
    "fortune-wheel": ("rose", of(lambda a: small_wheel(a, "mint", -10, -12, 0.165), ("ui/gift-tomato", 58, 40, 120))),
    "explorer-chest": ("leaf", of(("ui/chest-wood-open", -6, -12, 210), ("guild-sign-18", 66, 48, 104))),
    "piggy": ("sea", of(("piggy-full", 0, -4, 262))),
    "sale-pack": ("tomato", hamper),
    "mystery-shop": ("navy", sack),
    "first-purchase": ("sea", of(("ui/gift-tomato", 0, -6, 220), lambda a: a.crown(-44, -72, 0.36, -22))),
    "gift": ("honey", of(("ui/gift-plum", 0, -8, 220))),
    "mix-pack": ("orange", of(("ui/gift-sea", -48, -28, 150, -12), ("ui/gift-plum", 52, -24, 150, 12), ("ui/gift-leaf", 0, 32, 150))),
    "guild-gift": ("mint", of(("ui/gift-tomato", -14, -12, 206), ("ui/icon-guild", 58, 40, 122))),
    "growth": (
        "leaf",
        of(
            ("green-plant-2", 0, -150, 330),
            ("ui/diamonds-2", 4, 20, 200),
            ("ui/diamond", -62, -66, 62, -16),
            ("ui/diamond", 58, -76, 70, 14),
        ),
    ),
    "double-diamonds": ("plum", of(("ui/diamond", -8, -8, 206), lambda a: twice(a, 58, 48))),
    "city-exchange": ("wine", exchange),
    "remove-ads": ("sea", of(screen, lambda a: a.tube(ellipse(0, 0, 104) + "M-72 -72L72 72", "tomato", 20))),
    "ad-gift": ("rose", of(screen, ("ui/gift-leaf", 66, 46, 112))),
    "invite": ("honey", of(("ui/icon-friends", -4, -8, 220), ("ui/button-plus", 72, 56, 92))),
    "reward": ("plum", of(("ui/chest-sea-open", 0, -12, 216))),
    "download": ("silver", of(("ui/cloud-2", 0, -26, 240), lambda a: arrow(a, "M0 -20V50", (0, 62), 180, "leaf"))),
}

for group in (EVENTS, OFFERS):
    for name, (ramp, draw) in group.items():
        with Toy(f"entry-{name}", 300, 300, 150, 156) as a:
            r = RAMP[ramp]
            if group is EVENTS:
                a.solid(ellipse(0, 0, 116), "gold", 9, 0.4, lip=7)
            else:
                a.solid(scallop(124, 14, 0.1), "white", 9, 0.4, lip=7)
            a.sunk(ellipse(0, 0, 99), r[2], r[3], r[4], 8)
            with a.inside(ellipse(0, 0, 99)):
                a.rays(0, 0, r[0], 0.7, 10, 130)
            draw(a)

with plate("entry-time", 200, 56, 30, True) as a:
    a.box(0, 0, 200, 56, 28, "white", 4, 0.35)
    a.path(rrect(5, 5, 190, 46, 23, False), a.fade("#332975", "#181143"))
