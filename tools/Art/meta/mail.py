"""The mailbox: a letter with a heart for a seal, the same opened, and the red box that they come out of."""

from clay.ui import poly, rrect
from toy import Toy, arch, heart, rect

FOLD = "#C2915F"


def stripes(a, shape):
    """The red and blue edge of air mail."""
    with a.inside(shape):
        for i in range(-6, 7):
            a.path(poly([(i * 30, 52), (i * 30 + 15, 52), (i * 30 + 7, 68), (i * 30 - 8, 68)], 1), "#F0523D" if i % 2 else "#35A9D8", 0.9)


with Toy("mail-closed", 240, 240, 120, 136) as a:
    cover = rrect(-92, -60, 184, 128, 16)
    a.solid(cover, "cream", 7)
    stripes(a, cover)
    a.stroke("M-86 48L-26 0M86 48L26 0", FOLD, 3, 0.5)
    a.solid(poly([(-92, -60), (92, -60), (0, 24)], [12, 12, 18]), "cream", 5, 0.3)
    a.solid(heart(0, 10, 28), "tomato", 5)
    a.gloss(-13, -3, 6, 3)

with Toy("mail-open", 240, 240, 120, 136) as a:
    a.solid(poly([(-92, -48), (0, -120), (92, -48), (92, 60), (-92, 60)], 14), "wood", 6)
    with a.at(0, 0, 1, -4):
        a.box(-70, -92, 140, 140, 10, "white", 5)
        a.stroke("M-46 -64H20M-46 -42H46M-46 -20H46", "#8294C0", 6, 0.7)
    pocket = poly([(-92, -50), (0, 16), (92, -50), (92, 68), (-92, 68)], [6, 14, 6, 16, 16])
    a.solid(pocket, "cream", 7, 0.3)
    stripes(a, pocket)
    a.solid(heart(0, 24, 20), "tomato", 4)

with Toy("mail-box", 520, 620, 260, 570) as a:
    a.ground(0, 4, 170)
    a.box(-28, -220, 56, 222, 14, "wood", 9, fill=a.barrel("wood"))
    for x, size, turn in ((-44, 96, -38), (-16, 70, -10), (40, 104, 34), (66, 66, 66)):
        a.leaf(x, 6, size, turn)
    a.box(166, -520, 18, 200, 8, "gold", 4)
    a.solid(poly([(176, -522), (252, -490), (176, -452)], 8), "gold", 6)
    a.solid(arch(-180, -520, 360, 320), "tomato", 22)
    a.box(-200, -226, 400, 44, 20, "tomato", 9)
    a.gloss(-104, -452, 40, 14, 0.7, -40)
    a.sunk(rrect(-116, -400, 232, 52, 24), "#470E30", "#78163C", "#2A0E26", 8)
    with a.inside(rect(-116, -560, 232, 196)), a.at(6, -396, 0.92, 7):
        a.pin("mail-closed", 0, 0)
    a.solid(heart(0, -286, 40), "white", 6)
