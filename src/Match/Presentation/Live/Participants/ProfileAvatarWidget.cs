using Art.Theme;
using Common.AvatarWidget;
using Common.Ui.Views;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Pool8.UI;

/// <summary>A player's picture with all the honours around it.</summary>
/// <param name="cornerRadius">Frames are round; a picture with corners has none.</param>
public sealed class ProfileAvatarWidget(float? cornerRadius = null) : KelvoBehavior
{
    private AvatarWithBadgeWidget _avatarWidget;
    private Image _frameImage;
    private RectTransform _vipBrawlCrownRoot;
    private SceneObject _vipCrownFxGo;

    public ProfileAvatarWidget() : this(null) { }

    public void Prepare(ProfileAvatarView view)
    {
        _avatarWidget.SetAvatar(view.avatarProvider);
        _frameImage.sprite = view.frame;
        _frameImage.sceneObject.SetActive(view.frame != null && cornerRadius == null);
        var crown = view.vipBrawlCrown;
        _vipBrawlCrownRoot.sceneObject.SetActive(crown != null);
        _vipCrownFxGo.SetActive(crown is { vipCrownFxActive: true });
        if (crown == null)
            return;
        _vipBrawlCrownRoot.DestroyChildren();
        crown.vipBrawlCrownPrefab.Instantiate(_vipBrawlCrownRoot);
    }

    protected override Node Build() => Box(
        New(() => CreateAvatar(Box().Fill().As(out _frameImage)), out _avatarWidget).Fill(),
        Parts.Rays(Palette.honey, 0).Anchor(-.2f, .48f, .8f, 1.48f).As(out _vipCrownFxGo),
        Box().Size(0, 0).Anchor(.04f, .72f, .56f, 1.24f).Turn(18).As(out _vipBrawlCrownRoot));

    private AvatarWithBadgeWidget CreateAvatar(Node frame) => cornerRadius is { } corner ? new() { cornerRadius = corner, rim = frame } : new() { rim = frame };
}
