"""Soft clay as plain SVG 1.1, lit from the top left.

Shared by all: numbers, ramps, outlines, svg (the writer) and files (saving, cropping, the baker).
On these stand the manners, which round and shade differently: kitchen, food, people, ui and map.
"""
