"""Stock exchange: a chart in brass before the night skyline, and a walrus who trades."""

import random

from clay.numbers import hundredths as n
from clay.ui import RAMP, ellipse, poly, rrect
from toy import Toy, W, backdrop, plate, rect, smooth, taper

with backdrop("stock-back") as a:
    a.wash("#0B1E44", "#124A6E", "#2A9A94", h=1300)
    a.specks(50, 0, 0, W, 500, 10)
    a.glow(400, 900, 700, "#7FF0C8", 0.5)
    rnd = random.Random(8)
    for color, low, high in (("#17587A", 380, 720), ("#103C60", 640, 960)):
        x = -40
        while x < W:
            w, top = rnd.randrange(130, 220), rnd.randrange(low, high)
            a.path(rrect(x, top, w, 1400 - top, 16) + rrect(x + w * 0.25, top - 44, w * 0.5, 60, 10), color)
            a.path(
                "".join(
                    rrect(u, v, 18, 28, 4, False)
                    for u in range(x + 24, x + w - 30, 40)
                    for v in range(top + 36, 1250, 62)
                    if rnd.random() < 0.42
                ),
                "#FFE27A",
                0.65,
            )
            x += w + 14
    a.path(rect(0, 900, W, 400), a.grad([(0, "#0B2A44", 0), (0.6, "#0B2A44", 0.85)]))
    a.tiles(1290, "#1C6A6A", "#124650", 3)
    a.tube(f"M-20 1290H{W + 20}", "gold", 18)
    a.vignette("#06122C", 0.5)

with plate("stock-screen", 520, 460, 120) as a:
    a.board(520, 460, "gold", "#0A2438", "#0F4650", "#020C18", 64, 28)
with Toy("stock-grid", 1482, 661, 0, 0, cell=[114, 110.1]) as a:
    a.stroke("".join(f"M{i * 114} 0V661" for i in range(14)) + "".join(f"M0 {n(i * 110.1)}H1482" for i in range(7)), "#4FD0B0", 3, 0.22)
for name, ramp in (("up", "lime"), ("down", "tomato"), ("flat", "sea")):
    with Toy(f"stock-line-{name}", 56, 160, 28, 132, pad=[0, 0, 0, 0], slice=[0, 40, 0, 40]) as a:
        a.stroke("M0 0V-104", RAMP[ramp][1], 34, 0.45, 5)
        a.tube("M0 0V-104", ramp, 26, 0)
    with Toy(f"stock-head-{name}", 170, 170, 85, 105) as a:
        a.glow(0, -20, 84, RAMP[ramp][1], 0.6)
        a.solid(poly([(0, -84), (56, 22), (0, 4), (-56, 22)], [16, 14, 8, 14]), ramp, 9)
with Toy("stock-point", 60, 60) as a:
    a.ball(0, 0, 20, 20, "gold")

WALRUS = RAMP["walrus"] = "#FBDCC4 #E0AC8C #C08466 #925848 #5E3230".split()
for mood in ("calm", "glad", "sad"):
    with Toy(f"trader-{mood}", 880, 1060, 440, 1000) as a:
        a.ground(0, 0, 280, 0.5)
        for q in (-1, 1):
            a.solid(smooth([(q * 30, -4), (q * 60, -70), (q * 190, -60), (q * 270, -6), (q * 170, 10)]), "walrus", 12)
        if mood == "glad":
            a.put("ui/coin", 340, -690, 150, 14)
        for flip in (False, True):
            with a.at(-(1 if flip else -1) * 130, -420, 1, (-1 if flip else 1) * {"calm": -38, "glad": -128, "sad": -26}[mood], flip):
                a.solid("M-44 150C-70 230 -40 310 6 316C56 300 70 220 44 150Z", "walrus", 13)
                a.stroke("M-14 262L-10 298M18 260L20 294", "#925848", 5, 0.7)
                a.box(-62, 160, 124, 40, 18, "white", 7)
                a.solid("M-66 0C-66 -70 66 -70 66 0L70 160Q0 184 -70 160Z", "pine", 18)
        body = "M0 -560C170 -560 250 -360 252 -210C254 -70 150 -24 0 -24C-150 -24 -254 -70 -252 -210C-250 -360 -170 -560 0 -560Z"
        a.solid(body, "walrus", 30)
        with a.inside(body):
            a.solid(rect(-130, -560, 260, 450), "white", 14)
            a.solid(
                poly([(-170, -480), (0, -290), (170, -480), (190, -110), (40, -70), (0, -110), (-40, -70), (-190, -110)], 14), "honey", 16
            )
            for q in (-1, 1):
                a.solid(smooth([(q * 110, -560), (q * 116, -330), (q * 150, -150), (q * 280, -90), (q * 300, -500)]), "pine", 22, 0.35)
        for y in (-250, -196, -142):
            a.ball(0, y, 13, 13, "cocoa")
        a.stroke("M10 -196Q60 -140 112 -200", "#FFF7C9", 7, dash="2 11")
        a.bow(0, -392, 0.6)
        with a.at(0, -590, 1, {"calm": 0, "glad": -5, "sad": 6}[mood]):
            a.ball(0, 0, 196, 168, "walrus", 0.3, 0.5)
            if mood == "glad":
                a.path(ellipse(0, 104, 46, 44), "#7D1B3A")
                a.path(ellipse(0, 128, 28, 18), "#FF7F9A")
            for q in (-1, 1):
                a.solid(taper([(q * 66, 84), (q * 72, 150), (q * 62, 214)], 44, 12), "white", 7, 0.3)
            a.face(0, -40, 1.3, {"calm": "glad", "glad": "joy", "sad": "sad"}[mood], False, 58)
            for q in (-1, 1):
                a.ball(q * 58, 52, 76, 58, "cream", 0.25, 0)
                a.stroke(f"M{q * 116} 44L{q * 180} 32M{q * 118} 64L{q * 182} 74", "#FFF8EA", 5)
                for x, y in ((48, 50), (78, 42), (72, 72)):
                    a.path(ellipse(q * x, y, 5), "#B98A5A")
            a.ball(0, 6, 36, 25, "cocoa")
            a.path(ellipse(76, -42, 48), "#D8F8FC", 0.25)
            a.tube(ellipse(76, -42, 48), "gold", 10)
            a.stroke("M122 -24Q190 60 160 170", "#FFD45C", 4)
            if mood == "sad":
                a.solid("M-160 -90C-130 -40 -140 -20 -160 -20C-180 -20 -190 -40 -160 -90Z", "sea", 6)
            with a.at(-26, -134, 1, -10):
                a.solid(ellipse(0, 0, 170, 34), "ink", 10)
                a.solid(poly([(-116, -200), (116, -200), (100, 4), (-100, 4)], 26), "ink", 16, fill=a.barrel("ink"))
                a.box(-105, -62, 210, 52, 8, "mint", 7, fill=a.barrel("mint"))
                a.put("ui/coin", 50, -40, 84)
