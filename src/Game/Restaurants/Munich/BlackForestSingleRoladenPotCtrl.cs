/*
 * Makes the abstract RouladePot concrete, with its gherkin flag unchanged.
 */
namespace Tobrellan.Game;

public class BlackForestSingleRoladenPotCtrl : RouladePot;
