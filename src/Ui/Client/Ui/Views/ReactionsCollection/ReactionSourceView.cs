/*
 * Tells where a reaction comes from and why it is locked.
 */
using Common.DataTypes;

namespace Client.Ui.Views.ReactionsCollection;

public class ReactionSourceView
{
    public ReactionSource source;
    public string lockReason;
}
