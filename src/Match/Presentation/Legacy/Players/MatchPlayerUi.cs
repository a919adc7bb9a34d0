/*
 * Shows a player's name, rating, avatar and level on a plate that Build lays out. Set may be
 * called again for another player, as it overwrites each of these values.
 */
using Common.Core.Pool8Match.Ui;
using Common.Ui.Views;
using Orvex;
using INickname = Common.Core.Pool8Match.Participant.Nickname.IModel;

namespace Client.Core.Players;

/// <summary>Says who a player is.</summary>
/// <param name="isMirrored">The picture is at the right.</param>
/// <param name="overPicture">More that belongs to the picture.</param>
public sealed partial class MatchPlayerUi(bool isMirrored, Node? overPicture = null) : KelvoBehavior
{
    private Text _basicName;
    private Text _premiumName;
    private Text _rating;
    private CoreProfileAvatarWidget _avatarWidget;
    private AccountProgressLevelWidget _accountProgressLevelWidget;

    /// <summary>
    /// Takes the nickname separately and the rest from the match player, then leaves the work to
    /// the longer overload.
    /// </summary>
    public void Set(MatchPlayer matchPlayer, INickname nickname)
        => Set(nickname, matchPlayer.avatar, matchPlayer.rating, matchPlayer.accountProgressLevelIndex, matchPlayer.levelBackground);

    /// <summary>
    /// Writes the name into both texts and activates the one that fits isPremium, so the switch
    /// also works when a later call brings a different kind of nickname.
    /// </summary>
    public void Set(INickname nickname, ProfileAvatarView avatar, int rating, int levelIndex, SceneObject? levelBackground)
    {
        _basicName.text = _premiumName.text = nickname.value;
        _basicName.sceneObject.SetActive(!nickname.isPremium);
        _premiumName.sceneObject.SetActive(nickname.isPremium);
        _avatarWidget.Fill(avatar);
        _rating.text = $"{rating}";
        _accountProgressLevelWidget.SetLevelIndex(levelIndex);
        _accountProgressLevelWidget.SetBackground(levelBackground);
    }
}
