/*
 * Picks the child widget that fits the provider's kind, switches the other one off and fills the
 * chosen one. SetAvatar is the way in, and RefreshAvatar is the step that subclasses extend.
 */
using Common.AvatarProvider;
using Orvex;

namespace Common.AvatarWidget;

/// <summary>Shows an avatar of any kind, as large as its own rect.</summary>
public partial class AvatarWidget : KelvoBehavior
{
    private AvatarSpriteWidget _avatarSpriteWidget;
    private AnimatedAvatarWidget _animatedAvatarWidget;

    /// <summary>Round unless set.</summary>
    public float cornerRadius { get; init; } = Round;

    public void SetAvatar(IAvatarProvider newAvatarProvider) => RefreshAvatar(newAvatarProvider);

    protected virtual void RefreshAvatar(IAvatarProvider newAvatarProvider)
    {
        // The widget switched off keeps its content, so an animated avatar that comes back with
        // the same prefab isn't instantiated again.
        _avatarSpriteWidget.sceneObject.SetActive(newAvatarProvider is AvatarUrlProvider or AvatarSpriteProvider);
        _animatedAvatarWidget.sceneObject.SetActive(newAvatarProvider is AnimatedAvatarProvider);
        switch (newAvatarProvider)
        {
            case AvatarUrlProvider url:
                _avatarSpriteWidget.Fill(url);
                break;
            case AvatarSpriteProvider sprite:
                _avatarSpriteWidget.Fill(sprite);
                break;
            case AnimatedAvatarProvider animated:
                _animatedAvatarWidget.Fill(animated);
                break;
            default:
                // Null ends here too, with both widgets already switched off; a new kind needs a
                // case here and a place in the checks above.
                throw new ArgumentOutOfRangeException(nameof(newAvatarProvider), newAvatarProvider, null);
        }
    }
}
