"""Prize wheels: a tart in slices with a strawberry for a pointer, on an evening fair."""

from clay.ramps import SHADE as SHADOW
from clay.ui import RAMP, ellipse, poly, rrect
from toy import EO, Toy, W, backdrop, rect, ring, scallop, wedge

SLICES = {
    "berry": ("rose", "cream", "plum", "pink"),
    "mint": ("mint", "cream", "sea", "cream"),
    "citrus": ("orange", "cream", "lime", "cream"),
}
for flavour, ramps in SLICES.items():
    for count in (6, 8):
        with Toy(f"wheel-{flavour}-{count}", 920, 920, slots=count, slotRadius=290) as a:
            step = 360 / count
            for i in range(count):
                r = RAMP["gold" if i == 0 else ramps[i % 4]]
                a.path(
                    wedge(450, (i - 0.5) * step, (i + 0.5) * step),
                    a.radial([(0.1, r[3]), (0.5, r[2]), (0.82, r[1]), (1, r[2])], 0, 0, 450, True),
                )
            for i in range(count):
                with a.at(0, 0, 1, (i + 0.5) * step):
                    a.stroke("M0 0V-440", SHADOW, 16, 0.25, 4)
                    a.stroke("M0 0V-440", "#FFFFFF", 10)
                    a.solid(scallop(30, 7, 0.2, 0, -408), "white", 6)
                    a.ball(0, -408, 12, 12, "tomato")
for count in (6, 8):
    with Toy(f"wheel-light-{count}", 600, 540, 300, 490) as a:
        d = wedge(440, -180 / count, 180 / count)
        a.path(d, "#FFFFFF", 0.2)
        a.stroke(d, "#FFF0A0", 28, 0.9, 9)
        a.stroke(d, "#FFFFFF", 10)
with Toy("wheel-rim", 1180, 1200, 590, 590, bulbs=16, bulbRadius=488) as a:
    with a.inside(ellipse(0, 0, 446)):
        a.path(a.outside(ellipse(0, 0, 446)), SHADOW, 0.5, 16, "translate(4 16)", EO)
        a.path("M-400 -60C-380 -380 60 -480 300 -290C40 -340 -240 -260 -400 -60Z", "#FFFFFF", 0.16)
    hole = ring(0, 440)[len(ellipse(0, 0, 0)) :]
    a.solid(scallop(566, 32, 0.05) + hole, "bun", 16, 0.4)
    a.solid(ring(526, 446), "wine", 12, 0.3)
    a.stroke(ellipse(0, 0, 446), "#F08A1A", 18)
    a.stroke(ellipse(0, -2, 446), "#FFE27A", 9)
with Toy("wheel-hub", 280, 290) as a:
    a.solid(scallop(116, 12, 0.14), "white", 14, 0.4)
    a.solid(scallop(82, 9, 0.14), "white", 11)
    a.ball(0, 0, 54, 54, "tomato")
    a.leaf(6, -40, 62, 50)
with Toy("wheel-pointer", 220, 340, 110, 90) as a:
    d = "M0 -20C70 -36 104 10 88 64C76 112 30 176 0 200C-30 176 -76 112 -88 64C-104 10 -70 -36 0 -20Z"
    a.stroke(d, SHADOW, 20, 0.45, 6, "translate(3 12)")
    a.stroke(d, "#FFFFFF", 18)
    a.solid(d, "tomato", 18, 0, a.round("tomato"))
    a.gloss(-50, 34, 22, 9, 0.8, -70)
    for x, y in ((-22, 50), (22, 48), (60, 44), (-46, 86), (0, 88), (44, 88), (-20, 126), (20, 126), (0, 162)):
        a.path(ellipse(x, y, 4, 7), "#FFF3BF")
    for t in (-112, 112, -62, 62, 180, 0):
        a.leaf(0, -14, 56 if t in (0, 180) else 80, t)
with Toy("wheel-stand", 900, 830, 450, 20) as a:
    a.ground(0, 690, 400, 0.5)
    d = "M-110 0H110C120 400 190 560 300 630H-300C-190 560 -120 400 -110 0Z"
    a.solid(d, "plum", 22, fill=a.barrel("plum"))
    a.box(-370, 610, 740, 80, 36, "gold", 12, fill=a.barrel("gold"))
with Toy("wheel-booth", W, 420, 0, 20) as a:
    a.path(rect(0, 20, W, 380), "#5A2F8C")
    for i in range(19):
        a.box(i * 150 - 60, 30, 150, 420, 8, "plum" if i % 2 else "night", 16, 0)
    for i in range(19):
        a.solid(
            f"M{i * 150 - 60} 30H{i * 150 + 90}V60C{i * 150 + 90} 140 {i * 150 - 60} 140 {i * 150 - 60} 60Z",
            "rose" if i % 2 else "cream",
            12,
            0.35,
        )
    a.box(-40, -8, W + 80, 56, 12, "bun", 10, 0.4)
with Toy("wheel-tag", 520, 760, 260, 0) as a:
    a.tube("M-150 -20V270M150 -20V270", "gold", 10)
    a.box(-225, 240, 450, 460, 60, "gold", 12, 0.4, 9)
    a.sunk(rrect(-201, 264, 402, 412, 42), "#FFFBF2", "#FCEBCD", "#C2915F")
    for x in (-150, 150):
        a.ball(x, 254, 17, 17, "tomato")


def tent(a, x, y, s, ramp):
    with a.at(x, y, s):
        wall, roof = rect(-190, -190, 380, 190), "M0 -420C-40 -310 -140 -240 -224 -190H224C140 -240 40 -310 0 -420Z"
        a.solid(wall, "cream", 10)
        a.path("".join(rect(q, -190, 38, 190) for q in range(-190, 190, 76)), RAMP[ramp][2])
        a.path("M0 -180Q-20 -60 -80 0H80Q20 -60 0 -180Z", "#FFD978")
        a.solid(roof, ramp, 14)
        with a.inside(roof):
            a.path("".join(poly([(0, -430), (q, -190), (q + 56, -190)], 1) for q in range(-196, 200, 112)), "#FFF8EA", 0.9)
        for q in range(-196, 200, 56):
            a.path(ellipse(q, -190, 28, 22), RAMP[ramp][2] if (q + 196) % 112 else "#FFF8EA")
        a.path(poly([(0, -480), (64, -458), (0, -436)], 4), "#FFD45C")
        a.stroke("M0 -480V-416", "#FFD45C", 6)


with backdrop("fair-back") as a:
    a.wash("#2A1670", "#7A2C9C", "#E8569A", "#FFB070", h=1260)
    a.specks(60, 0, 0, W, 700, 13)
    a.rays(1365, 740, "#FFD0F0", 0.32, 16, 1600)
    a.glow(1365, 740, 1000, "#FFB0D8", 0.5)
    a.put("landmark/sight-ferris-wheel", 2330, 1270, 620, foot=True)
    tent(a, 130, 1250, 1.25, "plum")
    tent(a, 690, 1250, 0.85, "rose")
    tent(a, 1960, 1250, 0.8, "sea")
    tent(a, 2700, 1250, 0.9, "rose")
    a.path(rect(0, 500, W, 760), a.grad([(0, "#B03C9C", 0), (0.35, "#B03C9C", 0.42), (1, "#8A2C94", 0.5)]))
    a.boards(1245, "#8A3C94", "#3A1C66", "#22104A")
    a.glow(1365, 1440, 900, "#FFB0C8", 0.5, 170)
    for x1, x2 in ((-30, 900), (1830, 2760)):
        a.bunting(x1, 10, x2, 10, 130, 10, size=1.1)
    a.vignette("#1C0C48", 0.5)
