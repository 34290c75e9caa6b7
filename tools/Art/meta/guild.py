"""The guild's house (chat) and its arena (tournament): the same tabs and board, another room."""

import random

from clay.ui import ellipse, poly, rrect
from toy import H, Toy, W, backdrop, heart, plate, rect, taper


def pan(a, x, y, r, length):
    a.tube(f"M{x} {y}V{y + length}", "cocoa", 20)
    a.ball(x, y + length + r * 0.9, r, r, "copper", 0.35, 0)
    a.sunk(ellipse(x, y + length + r * 0.9, r * 0.76), "#A84A30", "#F7AE7C", "#6E2A26", 8)


with backdrop("guild-back") as a:
    a.path(rect(-20, -20, W + 40, H + 40), "#6E3A24")
    rnd = random.Random(2)  # no gaps: what lies behind need not be drawn
    for x in range(0, W, 171):
        a.path(rect(x, 0, 171, 1300), a.fade(*rnd.choice([("#8A4A2C", "#B9743E"), ("#94522F", "#C47F46"), ("#7F4228", "#AE6A3A")])))
        a.stroke(f"M{x} 0V1300", "#54291D", 6, 0.6)
        a.stroke(f"M{x + 7} 0V1300", "#F8D6A8", 3, 0.2)
    a.path(rect(0, 960, W, 330), a.fade("#22988C", "#14606A"))
    for x in range(20, W, 228):
        a.sunk(rrect(x, 1020, 190, 220, 20), "#14706F", "#1C8580", "#0C3E3E", 8, 0.2)
    a.box(-20, 935, W + 40, 44, 8, "wood", 8)
    a.boards(1290, "#D9985A", "#8A4A2C", "#54291D")
    a.glow(420, 560, 760, "#FFD890", 0.6)
    a.glow(420, 1380, 520, "#FFC060", 0.7, 170)
    a.box(-30, -30, W + 60, 92, 10, "cocoa", 14, 0.45)
    pan(a, 70, 70, 62, 300)
    pan(a, 742, 70, 50, 420)
    a.bunting(-20, 56, 800, 56, 34, 8, size=0.9)
    a.bunting(800, 56, 2760, 56, 40, 18, size=0.9)
    a.vignette("#2E1518", 0.5)

with Toy("guild-banner", 660, 900, 330, 50) as a:
    d = poly([(-250, 0), (250, 0), (250, 660), (0, 810), (-250, 660)], [6, 6, 24, 30, 24])
    a.solid(d, "navy", 24, 0.45)
    with a.inside(d):
        for x in (-170, -10, 150):
            a.path(taper([(x, 0), (x + 14, 350), (x - 6, 760)], 14, 60), "#141E50", 0.25, 14)
        a.glow(0, 290, 300, "#8FC8FF", 0.6)
    a.stroke(poly([(-218, 44), (218, 44), (218, 642), (0, 772), (-218, 642)], 16), "#FFD45C", 9)
    a.tube("M-286 0H286", "gold", 30)
    for x in (-290, 290):
        a.ball(x, 0, 30, 30, "gold")
    for x in (-190, -64, 64, 190):
        a.box(x - 30, -22, 60, 58, 12, "navy", 7)
    a.fork(0, 300, 1.36, -40)
    a.spoon(0, 300, 1.36, 40)
    a.laurel(0, 310, 176, "gold", 0.3, 12, 96, 6)

with Toy("guild-pot", 620, 560, 310, 480) as a:
    a.ground(0, 4, 250, 0.5)
    for q in (-1, 1):
        a.tube(f"M{q * 120} -70L{q * 160} -10", "ink", 40)
        a.tube(f"M{q * 190} -240C{q * 300} -270 {q * 300} -150 {q * 200} -160", "gold", 24)
    a.solid("M-186 -290C-262 -170 -200 -40 0 -40C200 -40 262 -170 186 -290Z", "copper", 34, fill=a.round("copper"))
    a.gloss(-142, -180, 44, 16, 0.7, -76)
    a.solid(ellipse(0, -296, 212, 58), "copper", 11)
    a.sunk(ellipse(0, -298, 180, 40), "#FF9A2C", "#FFD45C", "#A84A30", 9)
    a.tube("M84 -300L176 -452", "wood", 24)
    for x, y, r, ramp in (
        (-110, -302, 22, "tomato"),
        (-50, -316, 17, "lime"),
        (6, -292, 26, "lemon"),
        (62, -312, 15, "tomato"),
        (-60, -284, 13, "lemon"),
        (100, -290, 16, "lime"),
    ):
        a.ball(x, y, r, r * 0.8, ramp)
    a.solid(heart(0, -146, 50), "gold")
with Toy("steam", 220, 300, 110, 280) as a:
    for x, k in ((-44, 1), (36, 0.8)):
        a.path(taper([(x, -10), (x - 22, -70 * k), (x + 18, -150 * k), (x - 8, -230 * k)], 36, 8), "#FFFFFF", 0.55, 7)

with plate("guild-board", 520, 460, 120) as a:
    a.board(520, 460, "wood", "#FFF5E2", "#F6E0BA", "#B98A5A", 64, 34)
    for x in (30, 490):
        for y in (30, 430):
            a.ball(x, y, 22, 22, "gold")
with plate("arena-board", 520, 460, 120) as a:
    a.board(520, 460, "silver", "#1F3478", "#2A4AA0", "#0A1038", 64, 34)
    for x in (30, 490):
        for y in (30, 430):
            a.star(x, y, 30)
for state, ramp in (("on", "gold"), ("off", "mint")):
    with Toy(f"guild-tab-{state}", 350, 250, 20, 115) as a:
        d = poly([(-10, -100), (230, -100), (310 if state == "on" else 274, 0), (230, 100), (-10, 100)], [4, 34, 34, 34, 4])
        a.solid(d, ramp, 14, 0.4, None if state == "on" else a.fade("#2FB2A2", "#1C7F7E"), 9)
with plate("chat-own", 300, 130, 56) as a:
    a.box(0, 0, 300, 130, 42, "leaf", 7, 0.2, 5, a.fade("#E9FBCB", "#BFEA94"))
with plate("chat-other", 300, 130, 56) as a:
    a.box(0, 0, 300, 130, 42, "cream", 7, 0.2, 5, a.fade("#FFFFFF", "#FFFBF2"))
with Toy("chat-notice", 1420, 270, 710, 125) as a:
    d = rrect(-680, -105, 1360, 210, 46)
    a.solid(d, "plum", 10, lip=7)
    with a.inside(rrect(-670, -96, 1340, 190, 38)):
        a.rays(-500, 0, "#FFE9FF", 0.5, 12, 800)
        a.glow(-500, 0, 260)
        a.specks(22, -660, -90, 1320, 180, 12)

with Toy("online", 60, 60) as a:
    a.glow(0, 0, 30, "#9BE07A")
    a.ball(0, 0, 17, 17, "lime")
with Toy("icon-chat", 240, 220) as a:
    a.solid("M0 -20H70Q104 -20 104 14V40Q104 70 80 72L88 96L50 74H0Q-30 74 -30 40V14Q-30 -20 0 -20Z", "rose", 9)
    a.solid("M-60 -88H26Q70 -88 70 -44V-12Q70 32 26 32H-40L-86 64L-76 28Q-104 20 -104 -12V-44Q-104 -88 -60 -88Z", "white", 11)
    for x in (-56, -17, 22):
        a.ball(x, -28, 13, 13, "sea")
with Toy("icon-sign-in", 240, 220) as a:
    a.box(-84, -76, 168, 164, 28, "white", 11)
    a.solid("M-84 -26V-48Q-84 -76 -56 -76H56Q84 -76 84 -48V-26Z", "tomato", 7, 0.1)
    a.tube("M-42 -92V-60M42 -92V-60", "gold", 15)
    a.tube("M-36 26L-10 52L40 2", "leaf", 22)

with Toy("arena-cup", 760, 840, 380, 760) as a:
    a.ground(0, 2, 250, 0.5)
    for q in (-1, 1):
        a.tube(f"M{q * 200} -560C{q * 390} -620 {q * 380} -370 {q * 150} -340", "gold", 44)
    a.solid("M-52 -290H52C30 -210 50 -170 130 -140H-130C-50 -170 -30 -210 -52 -290Z", "gold", 12, fill=a.barrel("gold"))
    a.box(-78, -268, 156, 40, 20, "gold", 8, fill=a.barrel("gold"))
    a.box(-200, -130, 400, 130, 24, "wine", 16)
    a.box(-170, -156, 340, 42, 18, "gold", 8, fill=a.barrel("gold"))
    [a.star(x, -58, r) for x, r in ((-100, 32), (0, 46), (100, 32))]
    a.ball(0, -722, 34, 30, "gold")
    a.solid("M-206 -604C-180 -730 180 -730 206 -604Z", "gold", 16, fill=a.barrel("gold"))
    a.solid("M-228 -600H228C236 -400 170 -274 0 -274C-170 -274 -236 -400 -228 -600Z", "gold", 30, fill=a.barrel("gold"))
    a.box(-254, -622, 508, 50, 25, "gold", 9, fill=a.barrel("gold"))
    a.fork(0, -425, 0.66, -36, "white")
    a.spoon(0, -425, 0.66, 36, "white")
    a.twinkle(-170, -596, 52)

with backdrop("arena-back") as a:
    a.path(rect(-20, -20, W + 40, H + 40), "#1F4C9C")
    a.wash("#121A52", "#24409C", "#3E7AD8", h=1100)
    a.specks(50, 0, 0, W, 600, 11)
    rnd = random.Random(5)
    for row in range(5):
        y = 790 + row * 92
        bend = lambda x: y - ((x - W / 2) / W) ** 2 * 420
        for x in range(row % 2 * 30, W, 62):
            c = rnd.choice(["#F2688F", "#8FE0F0", "#FFD978", "#C79BE8", "#9BE07A"])
            v = bend(x) + rnd.uniform(-8, 8)
            a.path(ellipse(x, v + 14, 26, 30), c, 0.62)
            a.path(ellipse(x, v - 26, 19), rnd.choice(["#E8B79C", "#B98468", "#8A5C56"]), 0.85)
        a.path(f"M0 {y - 75}Q{W / 2} {y + 135} {W} {y - 75}V1400H0Z", ("#27439A", "#223A8C")[row % 2])
        a.stroke(f"M0 {y - 75}Q{W / 2} {y + 135} {W} {y - 75}", "#7FA6F0", 6, 0.7)
    a.path(f"M0 1130Q{W / 2} 1300 {W} 1130V{H}H0Z", a.fade("#4FB8D8", "#1F4C9C"))
    a.stroke(f"M0 1130Q{W / 2} 1300 {W} 1130", "#FFD45C", 14)
    for x, to in ((-60, 470), (900, 350), (2700, 2200)):
        a.path(
            poly([(x - 30, -40), (x + 30, -40), (to + 300, 1420), (to - 300, 1420)], 1),
            a.grad([(0, "#58C8FF", 0.6), (1, "#8FE8FF", 0.06)]),
            1,
            12,
        )
    a.glow(410, 1420, 440, "#E8FBFF", 0.7, 110)
    a.bunting(-20, 10, 900, -10, 60, 8, ["tomato", "white", "honey"], 0.9)
    a.bunting(1800, -20, 2760, 10, 50, 8, ["tomato", "white", "honey"], 0.9)
    a.vignette("#0A1038", 0.45)

# The party at which gifts are handed round
with backdrop("guild-gift-back") as a:
    a.wash("#123A6B", "#1F8F93", "#F2C879", h=1260)
    a.rays(W / 2, 720, "#FFF0C0", 0.34, 18, 1700)
    a.glow(W / 2, 700, 900, "#FFE9A8", 0.55)
    rnd = random.Random(8)
    for _ in range(34):
        a.path(ellipse(rnd.random() * W, rnd.random() * 1150, rnd.uniform(14, 60)), "#FFF3CF", rnd.uniform(0.05, 0.15))
    a.specks(44, 0, 0, W, 1100, 15, seed=8)
    a.path(f"M-20 1260Q{W / 2} 1120 {W + 20} 1260V{H}H-20Z", a.fade("#A85A34", "#54291D"))
    a.stroke(f"M-20 1260Q{W / 2} 1120 {W + 20} 1260", "#FFE0A0", 8, 0.5, 3)
    for x, gift in ((250, "gift-sea"), (470, "gift-tomato"), (W - 470, "gift-leaf"), (W - 250, "gift-plum")):
        a.put(f"ui/{gift}", x, 1300, 270, (x - W / 2) / 120)
    a.bunting(-20, 40, W / 2, 30, 150, 13)
    a.bunting(W / 2, 30, W + 20, 40, 150, 13)
    a.vignette("#0A2038", 0.45)
