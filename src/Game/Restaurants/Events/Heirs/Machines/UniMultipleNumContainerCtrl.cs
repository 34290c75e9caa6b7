/*
 * Keeps the behaviour of MultipleNumContainerCtrl unchanged under a separate type.
 */
namespace Tobrellan.Game;

public class UniMultipleNumContainerCtrl : MultipleNumContainerCtrl;
