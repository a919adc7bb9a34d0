/*
 * A bonus state without data, told apart by its type alone.
 */
namespace Client.Ui.Views.SpinWheelSeasonBonus;

public class GetMotivationState : BaseState;
