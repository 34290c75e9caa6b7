"""Jigsaws: their pieces as shapes, and the seams between them."""

import math

from clay.numbers import hundredths as n
from clay.ramps import SHADE as SHADOW
from toy import Toy

KNOB = [
    (-0.16, 0, -0.07, -0.01, -0.09, 0.07),
    (-0.12, 0.15, -0.1, 0.25, 0, 0.25),
    (0.1, 0.25, 0.12, 0.15, 0.09, 0.07),
    (0.07, -0.01, 0.16, 0, 0.2, 0),
]  # along and beside an edge


class Cut:
    """A picture cut into columns and rows of pieces, w x h each; room for their knobs on all sides."""

    def __init__(self, columns, rows, w, h, knob, room):
        self.columns, self.rows, self.w, self.h, self.knob, self.room = columns, rows, w, h, knob, room

    def edge(self, x1, y1, x2, y2, side):
        """From one corner to the next, with a knob to the left (1), to the right (-1) or without."""
        if not side:
            return f"L{n(x2)} {n(y2)}"
        length = math.hypot(x2 - x1, y2 - y1)
        ux, uy = (x2 - x1) / length, (y2 - y1) / length
        mx, my = (x1 + x2) / 2, (y1 + y2) / 2
        at = lambda along, beside: (
            f"{n(mx + self.knob * (ux * along + uy * beside * side))} {n(my + self.knob * (uy * along - ux * beside * side))}"
        )
        return f"L{at(-0.2, 0)}" + "".join(f"C{at(a, b)} {at(c, d)} {at(e, f)}" for a, b, c, d, e, f in KNOB) + f"L{n(x2)} {n(y2)}"

    def right(self, column, row):
        return 0 if column in (-1, self.columns - 1) else 1 if (column + row) % 2 else -1

    def below(self, column, row):
        return 0 if row in (-1, self.rows - 1) else 1 if (column + row) % 2 else -1

    def pieces(self, name):
        """Each piece round its middle."""
        for row in range(self.rows):
            for column in range(self.columns):
                with Toy(f"{name}-{row * self.columns + column + 1}", self.w + 2 * self.room, self.h + 2 * self.room) as a:
                    x, y = self.w / 2, self.h / 2
                    yield (
                        a,
                        (column + row) % 2,
                        (
                            f"M{n(-x)} {n(-y)}"
                            + self.edge(-x, -y, x, -y, -self.below(column, row - 1))
                            + self.edge(x, -y, x, y, self.right(column, row))
                            + self.edge(x, y, -x, y, self.below(column, row))
                            + self.edge(-x, y, -x, -y, -self.right(column - 1, row))
                            + "Z"
                        ),
                    )

    def seams(self):
        w, h, x, y = self.w, self.h, -self.columns * self.w / 2, -self.rows * self.h / 2
        d = "".join(
            f"M{n(x + w * (c + 1))} {n(y + h * r)}"
            + self.edge(x + w * (c + 1), y + h * r, x + w * (c + 1), y + h * (r + 1), self.right(c, r))
            for r in range(self.rows)
            for c in range(self.columns - 1)
        )
        return d + "".join(
            f"M{n(x + w * (c + 1))} {n(y + h * (r + 1))}"
            + self.edge(x + w * (c + 1), y + h * (r + 1), x + w * c, y + h * (r + 1), self.below(c, r))
            for r in range(self.rows - 1)
            for c in range(self.columns)
        )


jigsaw = Cut(4, 3, 350, 300, 300, 84)
for a, odd, shape in jigsaw.pieces("puzzle"):
    a.path(shape, "#FFFFFF")
with Toy("puzzle-seams", 1400, 900) as a:
    d = jigsaw.seams()
    a.open(transform="translate(3 4)")
    a.stroke(d, SHADOW, 8, 0.35)
    a.close()
    a.stroke(d, "#FFFFFF", 5, 0.8)

for a, odd, shape in Cut(11, 5, 130, 160, 150, 44).pieces("jubilee"):
    a.path(shape, a.fade("#C79BEA", "#9A62CF") if odd else a.fade("#F3A6CF", "#D765A8"))
    with a.inside(shape):
        a.stroke(shape, "#FFFFFF", 9, 0.45)
    a.stroke(shape, "#5B2A7E", 2, 0.5)
