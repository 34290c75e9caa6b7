"""A tutorial step: the kitchen in dusk, one lit place, the hand and Vez with her words."""

from clay.ui import ellipse
from toy import Toy, plate, polar, rect

with Toy("guide-hole", 600, 600) as a:
    a.path(rect(-300, -300, 600, 600), a.radial([(0.8, "#181143", 0), (0.98, "#181143", 0.68)]))
with Toy("guide-ring", 680, 680) as a:
    a.stroke(ellipse(0, 0, 266), "#FFD978", 34, 0.8, 14)
    a.tube(ellipse(0, 0, 262), "gold", 16, 0)
    a.stroke(ellipse(0, 0, 296), "#FFF7C9", 10, 0.9, dash="1 30")
    for t in (40, 150, 290):
        a.twinkle(*polar(266, t), 40)
with Toy("guide-tap", 260, 260) as a:
    for r, op in ((46, 0.95), (80, 0.6), (114, 0.3)):
        a.stroke(ellipse(0, 0, r), "#FFFFFF", 10, op)
with plate("guide-words", 520, 300, 110) as a:
    a.board(520, 300, "navy", "#FFFFFF", "#FFF3DC", "#E8C79A", 90, 22)
with Toy("guide-name", 360, 150) as a:
    a.box(-150, -48, 300, 92, 44, "tomato", 11, lip=6)
    a.ball(-128, -2, 50, 50, "gold")
    a.put("guild-sign-7", -128, -4, 72)
