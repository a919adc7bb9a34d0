/*
 * Shared base for the potted balls reward states, naming the loot box.
 */
namespace Client.Ui.Views.PottedBallsReward;

public abstract class BaseView
{
    public string lootBoxKey;
}
