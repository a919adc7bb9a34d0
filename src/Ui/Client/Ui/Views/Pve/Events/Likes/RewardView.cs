using Client.Ui.Views.Goods;

namespace Client.Ui.Views.Pve.Events.Likes;

public class RewardView
{
    public int stageIndex;

    /// <summary>On the screen of the event; its preview and its progress screen may still show an older one.</summary>
    public State state;

    public State statePreview;
    public State stateProgress;
    public int unlockPoints;
    public BaseGoodView goodView;

    public enum State
    {
        NotReached = 1,
        ReadyToCollect,
        Collected,
    }
}
