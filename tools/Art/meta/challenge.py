"""The cooking challenge: the park behind the diner, with a road past fifteen levels."""

from clay.ramps import SHADE as SHADOW
from clay.ui import ellipse, rrect
from toy import EO, Toy

ROAD = "M-470 250H470C572 250 572 0 470 0H-470C-572 0 -572 -250 -470 -250H470"
with Toy("challenge-park", 1270, 880) as a:
    edge = rrect(-635, -440, 1270, 880, 66)
    a.path(edge, a.fade("#CDF2A4", "#9BDD84", "#7CCB74"))
    with a.inside(edge):
        for x, y, r, c in (
            (-420, -130, 260, "#E4F8B4"),
            (330, 130, 300, "#DDF6AE"),
            (560, -330, 220, "#E4F8B4"),
            (-560, 400, 240, "#68BE6C"),
            (120, -430, 260, "#74C672"),
        ):
            a.glow(x, y, r, c, 0.8, r * 0.5)
        for x, y, w in ((-300, 128, 120), (246, -124, 132)):
            a.path(ellipse(x, y + 5, w + 12, 50), "#E8C88E")
            a.sunk(ellipse(x, y, w, 40), "#5CC8EE", "#A8ECFA", "#2269A8", 9)
            a.gloss(x - w * 0.4, y - 14, w * 0.3, 5, 0.8, -4)
        for name, x, y, w in (
            ("shop-awning-1", -560, -324, 94),
            ("tree-round", -440, -336, 84),
            ("bush-rose", -366, -338, 70),
            ("tree-blossom", -250, -334, 96),
            ("shop-corner-1", -120, -328, 106),
            ("tree-round", 6, -336, 84),
            ("street-planter", 84, -338, 70),
            ("shop-awning-2", 200, -328, 94),
            ("tree-blossom", 330, -334, 96),
            ("bush-rose", 410, -338, 70),
            ("tree-round", 560, -326, 92),
        ):
            a.put(f"map/{name}", x, y, w, foot=True)
        for d, colour, width, op in ((0, SHADOW, 122, 0.25), (0, "#C8805A", 118, 1), (-5, "#FFF1DA", 106, 1), (-5, "#FFFFFF", 92, 0.5)):
            a.stroke(ROAD, colour, width, op, 8 if op == 0.25 else 0, f"translate(0 {d + (14 if op == 0.25 else 0)})")
        a.stroke(ROAD, "#E9BE8C", 9, 0.9, dash="2 26", transform="translate(0 -5)")
        for name, x, y, w in (
            ("tree-blossom", -520, 164, 92),
            ("bush", -452, 168, 60),
            ("flowers-warm", -120, 150, 66),
            ("street-table", -36, 166, 86),
            ("beach-parasol-1", 62, 162, 92),
            ("tree-round", 164, 166, 86),
            ("bush-rose", 246, 168, 70),
            ("cart-1", 350, 168, 96),
            ("flowers", 440, 152, 64),
            ("flowers", -426, -98, 64),
            ("cart-2", -330, -84, 96),
            ("bush-rose", -236, -82, 70),
            ("tree-round", -150, -86, 86),
            ("street-table", -50, -84, 86),
            ("flowers-warm", 50, -98, 66),
            ("tree-blossom", 440, -86, 92),
            ("bush", 548, -84, 66),
            ("tree-round", -572, 414, 88),
            ("flowers-warm", -480, 398, 70),
            ("beach-parasol-1", -384, 412, 96),
            ("bush-rose", -282, 414, 78),
            ("tree-blossom", -186, 416, 92),
            ("flowers", -96, 402, 66),
            ("cart-1", 6, 416, 100),
            ("bush", 112, 414, 76),
            ("tree-round", 206, 416, 88),
            ("street-table", 306, 414, 92),
            ("flowers-warm", 400, 402, 66),
            ("tree-blossom", 492, 416, 92),
            ("bush-rose", 580, 408, 74),
        ):
            a.put(f"map/{name}", x, y, w, foot=True)
        a.path(a.outside(edge), SHADOW, 0.3, 12, "translate(3 8)", EO)
