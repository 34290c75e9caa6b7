"""Golden hat: an award night, red velvet and gold."""

from clay.numbers import hundredths as n
from clay.ui import poly, rrect
from toy import Toy, W, backdrop, plate, rect, scallop


def curtain(a, x, w, count):
    for i in reversed(range(count)):
        t, u = i / count, (i + 1.25) / count
        d = f"M{n(x + w * t)} -20H{n(x + w * u)}C{n(x + w * u)} 500 {n(x + w * u * 0.6)} 760 {n(x + w * u * 0.36)} 900C{n(x + w * u * 0.5)} 1050 {n(x + w * u * 0.56)} 1250 {n(x + w * u * 0.56)} 1400H{n(x + w * t * 0.56)}C{n(x + w * t * 0.56)} 1250 {n(x + w * t * 0.5)} 1050 {n(x + w * t * 0.36)} 900C{n(x + w * t * 0.6)} 760 {n(x + w * t)} 500 {n(x + w * t)} -20Z"
        a.solid(d, "wine", 22, 0.4, a.fade("#E0485E", "#C42A4C", "#8E1A40", across=True))
    a.tube(f"M{x} 880Q{x + w * 0.2} 925 {x + w * 0.39} 890", "gold", 26)


with backdrop("hat-back") as a:
    a.wash("#3A0C30", "#6A1440", "#470E30")
    for x in range(0, W, 130):
        a.path(rect(x, 0, 130, 1260), a.grad([(0, "#2A0620", 0.45), (0.5, "#E0485E", 0.2), (1, "#2A0620", 0.45)], 0, 0, 1, 0))
    a.boards(1240, "#C8683A", "#6A2424", "#3A1218")
    a.glow(690, 620, 900, "#FF3C50", 0.85)
    a.rays(690, 620, "#FF9A50", 0.6, 16, 1150)
    a.glow(690, 620, 600, "#FFE9A0", 0.95)
    a.glow(690, 1370, 660, "#FFE2A0", 0.75, 150)
    a.specks(46, 150, 150, 1000, 1050, 20, "#FFE9A0")
    for flip in (False, True):
        with a.at(W * flip, 0, 1, 0, flip):
            curtain(a, -30, 330, 4)
    for i in range(7):
        x = i * 420 - 100
        d = f"M{x - 20} -40H{x + 440}V20C{x + 340} 150 {x + 80} 150 {x - 20} 20Z"
        a.path(d, "#FFC02E", 1, 0, "translate(0 14)")
        a.solid(d, "wine", 22, 0.2)
        a.stroke(f"M{x + 40} 10Q{x + 210} 110 {x + 380} 10", "#78163C", 9, 0.6, 4)
    for i in range(1, 7):
        a.solid(scallop(46, 8, 0.14, i * 420 - 110, 26), "gold", 8)
        a.ball(i * 420 - 110, 26, 20, 20, "tomato")
    a.vignette("#22041C", 0.5)

with Toy("hat-golden", 520, 490, 260, 440) as a:
    a.toque(0, 0, 1, "gold")
    a.solid(scallop(44, 10, 0.12, 0, -34), "gold", 6)
    a.ball(0, -34, 27, 27, "tomato")
    for x in (-88, 88):
        a.ball(x, -42, 14, 15, "sea")
    a.twinkle(-170, -320, 38)
    a.twinkle(150, -230, 22)

with Toy("hat-laurel", 1100, 760, 550, 290) as a:
    a.laurel(0, 0, 410, "leaf", 0.28, 30, 108, 8)

with Toy("hat-pedestal", 720, 570, 360, 60) as a:
    a.ground(0, 410, 320, 0.5)
    a.box(-280, 340, 560, 72, 28, "gold", 11, fill=a.barrel("gold"))
    a.box(-215, 100, 430, 250, 14, "cream", 18, fill=a.barrel("cream"))
    for x in range(-168, 169, 56):
        a.sunk(rrect(x - 13, 160, 26, 164, 13), "#E8C79A", "#FBE8C8", "#A9713F", 5)
    a.box(-260, 84, 520, 56, 24, "gold", 9, fill=a.barrel("gold"))
    a.solid("M-290 -8C-200 -50 200 -50 290 -8C270 20 276 50 304 76C200 118 -200 118 -304 76C-276 50 -270 20 -290 -8Z", "plum", 24, 0.35)
    a.stroke("M-296 72C-200 108 200 108 296 72", "#FFD45C", 9)
    a.gloss(-190, 20, 50, 11, 0.45, -6)
    for x in (-302, 302):
        a.solid(poly([(x - 9, 86), (x + 9, 86), (x + 25, 170), (x - 25, 170)], 10), "gold", 6)
        a.ball(x, 82, 18, 18, "gold")

with plate("hat-board", 520, 460, 120) as a:
    a.board(520, 460, "gold", "#5E1238", "#8A1C44", "#22041C", t=32)
