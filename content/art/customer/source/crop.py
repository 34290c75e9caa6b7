"""Where the paint of drawings lies, in half pixels: width, height, x, y. The baker measures it."""
import subprocess
from concurrent.futures import ThreadPoolExecutor


def boxes(folder, names, width):
    def box(name):
        out = subprocess.run(['artkit', 'box', f'{folder}/{name}.svg', str(width), '1'], check=True, capture_output=True, text=True).stdout
        return [float(v) / 2 for v in out.split()]
    with ThreadPoolExecutor(8) as pool: return dict(zip(names, pool.map(box, names)))
