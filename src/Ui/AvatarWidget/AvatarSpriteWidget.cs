/*
 * Shows a fixed picture or one that a provider may still be loading. Each Fill first lets go of
 * the provider followed before, so a late picture can't replace a newer one.
 */
using Common.AvatarProvider;
using Orvex;

namespace Common.AvatarWidget;

public sealed class AvatarSpriteWidget : KelvoBehavior
{
    private Image _image;
    private AvatarUrlProvider? _avatarUrlProvider;

    public void Fill(AvatarSpriteProvider avatarSpriteProvider)
    {
        Cleanup();
        _image.sprite = avatarSpriteProvider.sprite;
    }

    /// <summary>Follows the provider until its picture is there.</summary>
    public void Fill(AvatarUrlProvider avatarUrlProvider)
    {
        Cleanup();
        _avatarUrlProvider = avatarUrlProvider;
        avatarUrlProvider.onSpriteChanged += Refresh;
        // The picture may be there already, in which case no event need follow.
        Refresh();
    }

    public void Cleanup()
    {
        if (_avatarUrlProvider != null)
            _avatarUrlProvider.onSpriteChanged -= Refresh;
        _avatarUrlProvider = null;
    }

    protected override Node Build() => Nodes.Box().As(out _image);

    /// <summary>
    /// Without this the provider's event would keep calling a destroyed widget.
    /// </summary>
    protected override void OnDestroyed() => Cleanup();

    private void Refresh() => _image.sprite = _avatarUrlProvider!.sprite;
}
