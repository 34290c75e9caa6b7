/*
 * Carries no logic beyond RouladePot, which it extends without overrides.
 */
namespace Tobrellan.Game;

public class UniGoldenSnowSingleRoladenPotCtrl : RouladePot;
