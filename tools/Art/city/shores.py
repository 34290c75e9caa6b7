"""Cuts rivers and canals out of the land."""

import math

from city.curves import Line, evenly, smooth

CELL, BEYOND, REACH = 30, 420, 75


def cut(lands, rivers, width, height):
    """Outlines of what is left. A river is its width and the points of its middle."""
    rivers = [(river[0] / 2, Line(smooth(river[1:], False, 60))) for river in rivers]
    lands = [Line(land[::2], True) for land in lands]

    def inland(p):
        depth = max(land.distance(p, REACH) * (1 if land.holds(p) else -1) for land in lands)
        for half, middle in rivers if depth > -REACH else ():
            depth = min(depth, middle.distance(p, half + REACH) - half)
        return max(depth, -REACH)

    xs, ys = (range(-BEYOND, side + BEYOND + 1, CELL) for side in (width, height))
    field = softened([[inland((x, y)) for x in xs] for y in ys])
    return [evenly(ring + ring[:1], 26) for ring in rings(field) if len(ring) > 16]


def softened(field):
    """Rounds the corners where two banks meet. The rim is water, so that every outline closes."""
    rows, columns = len(field), len(field[0])
    return [
        [
            sum(sum(row[i - 2 : i + 3]) for row in field[j - 2 : j + 3]) / 25 if 1 < i < columns - 2 and 1 < j < rows - 2 else -REACH
            for i in range(columns)
        ]
        for j in range(rows)
    ]


def rings(field):
    """The lines on which the field is nought, each walked with the land on the same side."""

    def crossing(a, b):
        low, high = field[a[1]][a[0]], field[b[1]][b[0]]
        return tuple((a[k] + (b[k] - a[k]) * low / (low - high)) * CELL - BEYOND for k in (0, 1))

    onward = {}
    for j in range(len(field) - 1):
        for i in range(len(field[0]) - 1):
            corners = [(i, j), (i + 1, j), (i + 1, j + 1), (i, j + 1)]
            dry = [field[y][x] > 0 for x, y in corners]
            sides = [(tuple(sorted((corners[k - 1], corners[k]))), dry[k]) for k in range(4) if dry[k - 1] != dry[k]]
            for k, (side, reaches_land) in enumerate(sides):
                if reaches_land:
                    onward[sides[(k + 1) % len(sides)][0]] = side
    while onward:
        ring, side = [], next(iter(onward))
        while side in onward:
            ring.append(crossing(*side))
            side = onward.pop(side)
        if math.fsum(a[0] * b[1] - b[0] * a[1] for a, b in zip(ring, ring[1:] + ring[:1])) > 0:  # the others are holes
            yield ring
