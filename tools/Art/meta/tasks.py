"""Daily tasks: order slips on a chalk board at breakfast, the day's three chests on a cake stand under a fried-egg sun."""

import math

from clay.numbers import hundredths as n
from clay.ramps import SHADE as SHADOW
from clay.ui import ellipse, poly
from toy import H, Toy, W, arch, backdrop, plate, polar, rect, smooth

with backdrop("tasks-back") as a:
    a.wash("#9FE0F4", "#C8F0F6")
    a.stroke(
        "".join(f"M0 {y}H{W}" for y in range(0, 1300, 100))
        + "".join(f"M{x + r % 2 * 100} {r * 100}v100" for r in range(13) for x in range(0, W, 200)),
        "#FFFFFF",
        6,
        0.6,
    )
    d = arch(90, 130, 860, 1060)
    a.tube(d, "honey", 60)
    a.sunk(d, "#2FA4EC", "#C8F4FF", "#2269A8", 16)
    with a.inside(d):
        a.rays(330, 400, "#FFFFFF", 0.5, 14, 900)
        a.glow(330, 400, 420, "#FFF6B0", 0.9)
        a.put("ui/cloud-1", 200, 760, 340)
        a.put("ui/cloud-2", 850, 690, 260)
        a.path("M60 1060Q300 940 560 1050T1000 1010V1220H60Z", a.fade("#B4EC8C", "#5CC068"))
    a.box(30, 1170, 980, 56, 20, "honey", 9)
    a.path(rect(0, 1290, W, 246), "#FFFBF2")
    a.path(
        "".join(f"M{x} 1290H{x + 70}L{n(W / 2 + (x + 70 - W / 2) * 1.25)} {H}H{n(W / 2 + (x - W / 2) * 1.25)}Z" for x in range(0, W, 140)),
        "#FFB52E",
        0.45,
    )
    a.path(rect(0, 1320, W, 36) + rect(0, 1398, W, 46) + rect(0, 1494, W, 50), "#FFB52E", 0.45)
    a.path(rect(0, 1290, W, 40), a.grad([(0, SHADOW, 0.22), (1, SHADOW, 0)]))
    a.vignette("#2269A8", 0.3)
with Toy("tasks-sun", 520, 520) as a:
    a.solid(smooth([polar(r, i * 30) for i, r in enumerate((226, 200, 222, 232, 192, 214, 228, 196, 224, 230, 194, 208))]), "white", 20)
    a.ball(0, 0, 132, 130, "honey", 0.25)
    a.face(0, -6, 1.2)
with Toy("tasks-stand", 900, 810, 450, 720, tiers=[[0, -130], [0, -400], [0, -650]]) as a:
    a.ground(0, 4, 300)
    a.solid("M-40 -130H40C40 -60 90 -40 180 -24Q180 6 0 6Q-180 6 -180 -24C-90 -40 -40 -60 -40 -130Z", "gold", 10, fill=a.barrel("gold"))
    for y, w, top in ((-130, 390, -400), (-400, 310, -650), (-650, 220, None)):
        for i in range(11):
            a.ball(w * 0.94 * (i / 5 - 1), y + 14 + 40 * math.sqrt(1 - (0.94 * (i / 5 - 1)) ** 2), w / 9.5, 24, "rose", 0.15, 0)
        a.solid(ellipse(0, y, w, 46), "white", 9, 0.2, a.fade("#E6E0F2", "#FFFFFF"))
        a.stroke(ellipse(0, y - 1, w - 30, 33), "#FFB3C7", 5)
        if top:
            a.box(-15, top, 30, y - top, 12, "gold", 5, fill=a.barrel("gold"))
            a.ball(0, (y + top) / 2 + 20, 28, 28, "gold")
with plate("tasks-board", 520, 460, 120) as a:
    a.board(520, 460, "wood", "#1C5A58", "#2A7468", "#082A2C", 56, 34)
for state, top, low in (("open", "#FFFFFF", "#FFF3DC"), ("ready", "#FFF8C8", "#FFE07A"), ("done", "#E6F6DC", "#C4E4B4")):
    with Toy(f"tasks-slip-{state}", 1460, 250, 30, 125) as a:
        d = poly([(0, -94)] + [(1400 - i % 2 * 20, -94 + i * 188 / 10) for i in range(11)] + [(0, 94)], [16] + [4] * 11 + [16])
        a.path(d, "#082A2C", 0.45, 6, "translate(3 12)")
        a.path(d, a.fade(top, low))
        with a.inside(d):
            a.path(rect(0, -94, 22, 188), {"open": "#35A9D8", "ready": "#F08A1A", "done": "#4FB35A"}[state])
        a.stroke("M216 -70V70", "#C2915F", 4, 0.6, dash="2 14")
        a.ball(44, -84, 18, 18, "gold", 0.4)
