"""Rainbow rush: an arch of seven colours over the clouds, with a heart that glows below it."""

from toy import Toy, W, backdrop, heart, rect

BANDS = ("tomato", "orange", "honey", "leaf", "sea", "plum")


def arc(r):
    return f"M{-r} 0A{r} {r} 0 0 1 {r} 0"


with backdrop("rainbow-back") as a:
    a.wash("#3C4FC8", "#6C8CF0", "#B7C9FF", "#FFE3F2")
    a.rays(690, 900, "#FFFFFF", 0.2, 18, 1900)
    a.glow(690, 820, 820, "#FFF3D0", 0.75)
    a.specks(60, 60, 40, W - 120, 760, 15, "#FFFFFF", 4)
    for x, y, w, op in ((260, 300, 420, 0.55), (1180, 170, 360, 0.5), (2440, 330, 460, 0.55), (1760, 560, 380, 0.4)):
        a.put("ui/cloud-1", x, y, w, opacity=op)
    for x, y, w in ((-40, 1430, 900), (620, 1500, 1000), (1340, 1450, 960), (2080, 1500, 1000), (2700, 1430, 900)):
        a.put("ui/cloud-2", x, y, w)
    a.vignette("#2A2C86", 0.35)

with Toy("rainbow-arch", 1160, 860, 580, 720) as a:
    a.glow(0, -260, 420, "#FFF3BF", 0.9)
    for i, ramp in enumerate(BANDS):
        a.tube(arc(470 - i * 52), ramp, 56, 0.1)
    a.stroke(arc(488), "#FFFFFF", 9, 0.5, 2)
    for x, s in ((-1, 1), (1, -1)):
        a.put("ui/cloud-1", x * 360, 30, 420, 0, x > 0)
        a.put("ui/cloud-2", x * 250, 70, 300, 0, x < 0)
    a.solid(heart(0, -128, 132), "rose", 26)
    a.gloss(-70, -186, 32, 15)
    a.face(0, -122, 1.1, "joy")
    a.twinkle(-250, -480, 34)
    a.twinkle(310, -420, 26)
    a.twinkle(130, -330, 22)

with Toy("rainbow-heart", 150, 140, 75, 70) as a:
    d = heart(0, -4, 60)
    with a.inside(d):
        for i, ramp in enumerate(BANDS):
            a.path(rect(-75, -62 + i * 21, 150, 22), ("#F0523D", "#FF9A3C", "#FFD34F", "#6CC868", "#48B8F0", "#9A6CE0")[i])
        a.glow(-24, -30, 40, "#FFFFFF", 0.7)
    a.stroke(d, "#FFFFFF", 8)
    a.gloss(-24, -26, 13, 7)
