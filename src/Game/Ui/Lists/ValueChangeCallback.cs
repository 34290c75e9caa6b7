/*
 * Receives a ScrollList's scrolled distance in lines, with fractions, from Follow.
 */
namespace Tobrellan.Game;

public delegate void ValueChangeCallback(float value);
