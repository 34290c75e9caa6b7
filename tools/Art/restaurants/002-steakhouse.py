"""The steak house's own: what flies in its salad machine."""

import sys

from clay.food import Food, save_restaurant
from clay.outlines import blob


def bit(kind):
    """What the salad machine throws about."""
    a = Food()
    if kind == 'leaf':
        a.vol(
            blob([(-26, 4), (-18, -14), (-2, -12), (10, -20), (26, -6), (18, 12), (2, 12), (-10, 20)]),
            ('#C9F09A', '#7CCB52', '#3F9648'),
            edge=5,
            flat=0.8,
        )
        a.line('M-16 6L16 -5', '#E4F8D0', 3, 0.8, 0.5)
    else:
        a.ball(0, 0, 18, 'tomato')
    return a


save_restaurant('002-steakhouse', {'bit-' + kind: bit(kind) for kind in ('leaf', 'tomato')}, sys.argv[1:])
