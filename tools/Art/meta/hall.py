"""The little stage that waits in the festival hall until the next festival."""

from clay.numbers import hundredths as n
from clay.ui import star
from toy import Toy, arch

with Toy("hall-stage", 760, 720, 380, 690) as a:
    a.ground(0, 4, 300, 0.4)
    d = arch(-290, -620, 580, 560)
    a.solid(d, "gold", 22, 0.35)
    d = arch(-246, -574, 492, 514)
    a.sunk(d, "#3E1450", "#6A2A7C", "#200A30")
    with a.inside(d):
        a.rays(0, -330, "#FFD0F0", 0.4, 16, 420)
    a.solid("M-320 -62H320V-4H-320Z", "ginger", 14, 0.35)
    a.solid("M-350 -26H350V14H-350Z", "cream", 12, 0.3)
    for x in range(-300, 301, 75):
        a.ball(x, -6, 12, 12, "lemon", 0.2, 0)
    a.solid(star(0, -640, 62), "lemon", 12, 0.3)
for side in (-1, 1):
    with Toy("hall-curtain-" + ("left" if side < 0 else "right"), 300, 600, 150, 570) as a:
        edge = side * 125  # the outer edge; the curtains meet at the other one
        hem = "".join(f"Q{n(-edge + (edge * 2) * (i + 0.5) / 5)} 26 {n(-edge + edge * 2 * (i + 1) / 5)} 0" for i in range(5))
        d = f"M{-edge} -500L{-edge} 0{hem}L{edge} -400Q{edge * 0.8} -490 {-edge} -500Z"
        a.solid(d, "wine", 16, 0.3)
        with a.inside(d):
            for i in range(1, 5):
                x = -edge + edge * 2 * i / 5
                a.stroke(f"M{n(x)} 20L{n(x * 0.96)} -520", "#5A0F30", 22, 0.5, 6)
                a.stroke(f"M{n(x + 18)} 20L{n(x * 0.96 + 16)} -520", "#FFB0B8", 9, 0.45, 4)
            a.stroke(f"M{-edge} -14H{edge}", "#FFC02E", 12, 0.95)
with Toy("hall-valance", 620, 260, 310, 60) as a:
    d = (
        "M-246 110C-250 -70 250 -70 246 110"
        + "".join(f"Q{n(246 - 492 * (i + 0.5) / 6)} {190 - 20 * (i in (2, 3))} {n(246 - 492 * (i + 1) / 6)} 110" for i in range(6))
        + "Z"
    )
    a.solid(d, "wine", 14, 0.4)
    with a.inside(d):
        for i in range(1, 6):
            a.stroke(f"M{n(246 - 82 * i)} 116Q{n(200 - 70 * i)} 30 {n(150 - 50 * i)} -40", "#5A0F30", 14, 0.45, 5)
    for i in range(1, 6):
        a.ball(246 - 82 * i, 118, 13, 16, "gold", 0.25, 0)
