using Common.GameplayProtocols.Player.Goods;

namespace Client.Ui.Views.Goods.Reaction;

public abstract class ReactionAppliedGoodView : BaseAppliedGoodView
{
    public string reactionKey;
    public bool isNew;

    /// <summary>What the player got instead of a reaction already owned.</summary>
    public AppliedCompensation? compensation;
}
