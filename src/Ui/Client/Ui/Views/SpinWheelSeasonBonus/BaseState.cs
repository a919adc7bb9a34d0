/*
 * Common base of the bonus states, so that one field can hold whichever applies.
 */
namespace Client.Ui.Views.SpinWheelSeasonBonus;

public abstract class BaseState;
