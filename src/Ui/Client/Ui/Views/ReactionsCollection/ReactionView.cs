/*
 * Holds what emoji and phrases share; the deck finds reactions by this key.
 */
namespace Client.Ui.Views.ReactionsCollection;

public abstract class ReactionView
{
    public string reactionKey;
    public bool isUnlocked;
    public ReactionSourceView sourceView;
    public bool isUnwatched;
    public bool isSelected;
}
