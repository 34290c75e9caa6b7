"""Where the ship can lie, and its ways over open water."""

import heapq
import math

from city.curves import length, overlap

CELL = 75
SHIP_SPEED = 620  # units a second
LONGEST_LEG = 7  # seconds


class Waters:
    def __init__(self, city):
        self.city = city
        cells = [(i, j) for i in range(-9, city.width // CELL + 10) for j in range(-9, city.height // CELL + 10)]
        self.room = {(i, j): city.sea_room((i * CELL, j * CELL), 190) for i, j in cells}

    def toll(self, cell):
        """A ship keeps off the shore, passes bridges only where it must, and stays in sight."""
        p = cell[0] * CELL, cell[1] * CELL
        unseen = not (300 < p[1] < self.city.height - 40 and 0 < p[0] < self.city.width)
        return 1 + (190 - self.room[cell]) / 45 + 25 * self.city.path.near(p, 110) + 8 * unseen

    def spread(self, start):
        """For every cell that can be reached, the one before it."""
        start = round(start[0] / CELL), round(start[1] / CELL)
        cost, came, todo = {start: 0}, {}, [(0, start)]
        while todo:
            so_far, at = heapq.heappop(todo)
            for dx, dy in (1, 0), (-1, 0), (0, 1), (0, -1), (1, 1), (1, -1), (-1, 1), (-1, -1):
                to = at[0] + dx, at[1] + dy
                if self.room.get(to, 0) < 30 or cost.get(to, math.inf) <= so_far:
                    continue
                new = so_far + math.hypot(dx, dy) * self.toll(to)
                if new < cost.get(to, math.inf):
                    cost[to], came[to] = new, at
                    heapq.heappush(todo, (new, to))
        return came

    def mooring(self, building, reached):
        """The nearest berth where the ship floats from bow to stern and hides nothing."""
        city = self.city
        for i, j in sorted(reached, key=lambda c: math.dist((c[0] * CELL, c[1] * CELL - 150), (building['x'], building['y']))):
            x, y = i * CELL, j * CELL
            hull = x - 210, y - 290, x + 210, y + 30
            if (
                all(self.room.get((i + k, j), 0) > 50 for k in (-2, 0, 2))
                and not any(city.on_line((x + dx, y - 60), 70) for dx in (-160, 0, 160))
                and 300 < x < city.width - 300
                and 560 < y < city.height - 110
                and not any(overlap(hull, box) for box in city.buttons + city.big)
            ):
                return [x, y]
        raise SystemExit(f'no berth for building {building["id"]}')

    def way(self, a, b):
        came = self.spread(a)
        at = min(came, key=lambda c: math.dist((c[0] * CELL, c[1] * CELL), b))
        way = []
        while at in came:
            way.append([at[0] * CELL, at[1] * CELL])
            at = came[at]
        return [a, *way[::-1][3:-3:4], b]


def ship_paths(cities):
    """The routes of all cities, in the map's own units: from its middle, y up."""
    return dict(ShipPaths=[route(layout) for layout in cities])


def route(layout):
    def point(p):
        return f'{p[0] - layout["width"] // 2},{layout["height"] // 2 - p[1]},0'

    def leg(shop, way):
        return dict(
            ID=shop,
            OriginPos=point(way[0]),
            OriginAngleZ=0,
            OriginNormalizedTime=f'{min(LONGEST_LEG, max(1.6, length(way) / SHIP_SPEED)):.1f}',
            Path=';'.join(map(point, way[1:])),
        )

    legs = layout['legs']
    return dict(
        WorldType=layout['city'],
        StartShopID=legs[1]['shop'],
        Paths=[leg(**one) for one in legs],
        LastPos=point(legs[-1]['way'][-1]),
        LastNormalizedTime='0',
        LastAngleZ=0,
    )
