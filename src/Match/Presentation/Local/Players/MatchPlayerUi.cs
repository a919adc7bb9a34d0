using Common.Core.Hud;
using Common.Ui.Buttons;
using Common.Ui.Views;
using Orvex;
using static Orvex.Nodes;
using INickname = Common.Core.Pool8Match.Participant.Nickname.IModel;

namespace Client.Core.Players;

/// <summary>Says who a player is.</summary>
/// <param name="isMirrored">The picture is at the right.</param>
/// <param name="overPicture">More that belongs to the picture.</param>
public sealed class MatchPlayerUi(bool isMirrored, Node? overPicture = null) : KelvoBehavior
{
    private PlayerPlate _plate;

    public UiInputClickRegistrator pictureClick => _plate.pictureClick;

    public void Set(MatchPlayer matchPlayer, INickname nickname)
        => Set(nickname, matchPlayer.avatar, matchPlayer.rating, matchPlayer.accountProgressLevelIndex, matchPlayer.levelBackground);

    public void Set(INickname nickname, ProfileAvatarView avatar, int rating, int levelIndex, SceneObject? levelBackground)
        => _plate.Show(nickname.value, nickname.isPremium, avatar, rating, levelIndex, levelBackground);

    protected override Node Build() => New(() => new PlayerPlate(isMirrored, overPicture), out _plate);
}
