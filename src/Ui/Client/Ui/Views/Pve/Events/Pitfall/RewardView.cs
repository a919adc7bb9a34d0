/*
 * Pairs the Pitfall reward, which is hard currency, with its state.
 */
using Client.Ui.Views.Goods;

namespace Client.Ui.Views.Pve.Events.Pitfall;

public class RewardView
{
    public State state;
    public HardCurrencyGoodView good;

    /// <summary>
    /// Starts at 1, so an unset field matches none of the names.
    /// </summary>
    public enum State
    {
        NotReached = 1,
        ReadyToCollect,
    }
}
