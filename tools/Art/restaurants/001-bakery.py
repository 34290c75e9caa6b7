"""The bakery's own: its whisk. Its food is in the pantry (food/los_angeles.py), since signs and icons show it too."""

import sys

from clay.food import Food, save_restaurant
from food.ware import whisk

stirrer = Food()
whisk(stirrer)

save_restaurant('001-bakery', {'whisk': stirrer}, sys.argv[1:])
