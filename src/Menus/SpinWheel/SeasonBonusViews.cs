/*
 * Tells the menu which season bonus card to show: the type of the state makes the choice, and its
 * fields fill the card.
 */
namespace Client.Ui.Views.SpinWheelSeasonBonus;

public abstract class BaseState;

public class ActiveState : BaseState
{
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
    public int dailyBonusSpins;
}

public class BuyPassMotivationState : BaseState
{
    public int dailyBonusSpins;
}

public class GetMotivationState : BaseState;

public class InactiveState : BaseState;

public class SpinWheelSeasonBonusView
{
    public BaseState state;
}
