"""Dishes that are shown large, in the film and on the title's ship."""

import math

from clay.food import Food
from clay.outlines import el
from food.pantry import P
from food.shapes import block, blueberry, cake, disc, pour, strawberry, swirl
from food.ware import embed


def platter(a, r):
    a.drop(3, 12, r, r * 0.34)
    a.clay(el(0, 5, r, r * 0.36), 'sea', soft=4)
    a.clay(el(0, 0, r, r * 0.36), 'milk', soft=5, shade=0.4)


def pancakes():
    a = Food()
    platter(a, 104)
    for i in range(5):
        disc(
            a,
            (i % 2) * 5 - 2,
            -2 - i * 15,
            76 - i,
            13,
            ('#F8C67A', '#E59A48', '#B0632A'),
            ('#FFF1C8', '#FBDD9C', '#DCA860'),
            k=0.36,
            soft=7,
            shadow=0.2,
        )
    syrup = [
        (-52, -80),
        (-24, -94),
        (22, -94),
        (54, -80),
        (52, -62),
        (48, -36),
        (39, -36),
        (35, -56),
        (14, -54),
        (8, -16),
        (-3, -16),
        (-8, -53),
        (-28, -57),
        (-33, -42),
        (-42, -44),
        (-45, -64),
    ]
    pour(a, syrup, ('#F2A640', '#C4681C', '#86380F'), soft=5)
    block(a, -6, -80, 38, 11, ('#FFFBD0', '#FFE680', '#E8B83C'), turn=30)
    strawberry(a, 74, 2, 19, 24)
    for x, y in (-70, 12), (-52, 20), (50, 22):
        blueberry(a, x, y, 10)
    return a


def tiered_cake():
    a = Food()
    platter(a, 100)
    cake(a, 0, -2, 80, [('sponge', 17), ('whip', 9), ('sponge', 17), ('whip', 13)], 'whip', k=0.32)
    cream = lambda degrees: swirl(
        a, 68 * math.cos(math.radians(degrees)), -54 + 20 * math.sin(math.radians(degrees)), 12, 'vanilla', tiers=2
    )
    for degrees in 205, 335, 180, 0:
        cream(degrees)
    cake(a, 0, -60, 50, [('sponge', 15), ('whip', 8), ('sponge', 15), ('vanilla', 11)], 'vanilla', k=0.32)
    for degrees in 150, 30, 120, 60, 90:
        cream(degrees)
    for x, y, turn in (0, -128, 180), (-25, -119, 160), (25, -118, 200):
        strawberry(a, x, y, 16, turn, cap=False)
    for x in -9, 10:
        blueberry(a, x, -105, 8)
    return a


def burger():
    a = Food()
    a.add('<g transform="scale(1 .86)">')
    for name, y in ('bun-bottom', 0), ('lettuce', -22), ('patty', -30), ('cheese-slice', -52), ('tomato-slices', -56), ('bun-top', -82):
        embed(a, P[name], 0, y)
    return a.end()


DRAWINGS = {'pancakes': pancakes, 'cake': tiered_cake, 'burger': burger}
