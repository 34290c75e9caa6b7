"""The jigsaw: its twelve pieces as shapes, and the seams between them."""
from toy import *

COLUMNS, ROWS, CW, CH, ROOM = 4, 3, 350, 300, 84
KNOB = [(-.16, 0, -.07, -.01, -.09, .07), (-.12, .15, -.1, .25, 0, .25), (.1, .25, .12, .15, .09, .07), (.07, -.01, .16, 0, .2, 0)]   # along and beside an edge


def edge(x1, y1, x2, y2, side):
    """From one corner to the next, with a knob to the left (1), to the right (-1) or without."""
    if not side: return f"L{n(x2)} {n(y2)}"
    length = math.hypot(x2 - x1, y2 - y1); ux, uy = (x2 - x1) / length, (y2 - y1) / length; mx, my = (x1 + x2) / 2, (y1 + y2) / 2
    at = lambda along, beside: f"{n(mx + 300*(ux*along + uy*beside*side))} {n(my + 300*(uy*along - ux*beside*side))}"
    return f"L{at(-.2, 0)}" + "".join(f"C{at(a, b)} {at(c, d)} {at(e, f)}" for a, b, c, d, e, f in KNOB) + f"L{n(x2)} {n(y2)}"


def right(column, row): return 0 if column in (-1, COLUMNS - 1) else 1 if (column + row) % 2 else -1
def below(column, row): return 0 if row in (-1, ROWS - 1) else 1 if (column + row) % 2 else -1


for row in range(ROWS):
    for column in range(COLUMNS):
        with Toy(f"puzzle-{row * COLUMNS + column + 1}", CW + 2 * ROOM, CH + 2 * ROOM) as a:
            x, y = CW / 2, CH / 2
            a.path(f"M{n(-x)} {n(-y)}" + edge(-x, -y, x, -y, -below(column, row - 1)) + edge(x, -y, x, y, right(column, row))
                   + edge(x, y, -x, y, below(column, row)) + edge(-x, y, -x, -y, -right(column - 1, row)) + "Z", "#FFFFFF")

with Toy("puzzle-seams", COLUMNS * CW, ROWS * CH) as a:
    x, y = -COLUMNS * CW / 2, -ROWS * CH / 2
    d = "".join(f"M{n(x+CW*(c+1))} {n(y+CH*r)}" + edge(x + CW*(c+1), y + CH*r, x + CW*(c+1), y + CH*(r+1), right(c, r)) for r in range(ROWS) for c in range(COLUMNS - 1))
    d += "".join(f"M{n(x+CW*(c+1))} {n(y+CH*(r+1))}" + edge(x + CW*(c+1), y + CH*(r+1), x + CW*c, y + CH*(r+1), below(c, r)) for r in range(ROWS - 1) for c in range(COLUMNS))
    a.open(tr="translate(3 4)"); a.stroke(d, SHADOW, 8, .35); a.close()
    a.stroke(d, "#FFFFFF", 5, .8)
