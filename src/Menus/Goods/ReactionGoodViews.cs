/*
 * Describes emoji and phrases as plain data, with the key shared through a base class for offered
 * reactions and another for granted ones.
 */
using Common.GameplayProtocols.Player.Goods;
using Orvex;

namespace Client.Ui.Views.Goods.Reaction;

public abstract class ReactionAppliedGoodView : BaseAppliedGoodView
{
    public string reactionKey;
    public bool isNew;

    /// <summary>What the player got instead of a reaction already owned.</summary>
    public AppliedCompensation? compensation;
}

public class EmojiAppliedGoodView : ReactionAppliedGoodView
{
    public Sprite emojiImage;
}

public abstract class ReactionGoodView : BaseGoodView
{
    public string reactionKey;
}

public class EmojiGoodView : ReactionGoodView
{
    public Sprite emojiImage;
}

public class PhraseAppliedGoodView : ReactionAppliedGoodView
{
    public string phrase;
}

public class PhraseGoodView : ReactionGoodView
{
    public string phrase;
}

/// <summary>
/// Holds a view per reaction, so each one keeps its own isNew flag and compensation.
/// </summary>
public class ReactionsPackAppliedGoodView : BaseAppliedGoodView
{
    public ReactionAppliedGoodView[] reactionsAppliedGoodViews;
}

/// <summary>
/// Shows only the pack's icon; the reactions inside are not listed.
/// </summary>
public class ReactionsPackGoodView : BaseGoodView
{
    public Sprite packIcon;
}
