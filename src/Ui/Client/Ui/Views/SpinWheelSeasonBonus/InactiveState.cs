/*
 * A bonus state without data; its type is the whole message.
 */
namespace Client.Ui.Views.SpinWheelSeasonBonus;

public class InactiveState : BaseState;
