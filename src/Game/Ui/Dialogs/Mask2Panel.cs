/*
 * Behaves as MaskPanel does, under a type of its own.
 */
namespace Tobrellan.Game;

public class Mask2Panel : MaskPanel;
