/*
 * Makes the abstract RollingTable concrete, with its rolling unchanged.
 */
namespace Tobrellan.Game;

public class RouladenTableCtrl : RollingTable;
