/*
 * Wraps each kind of avatar with what is needed to show it. Own pictures and animated prefabs are
 * fetched at construction and stay the same. A downloaded picture starts as the placeholder and
 * may change later, so whoever shows it reads the sprite and listens for its change.
 */
using System.Collections;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Processes;

namespace Common.AvatarProvider;

/// <summary>An avatar in one of its kinds, with what that kind needs to be shown.</summary>
public interface IAvatarProvider
{
    /// <summary>
    /// True for downloaded pictures, false for the game's own.
    /// </summary>
    bool needBadge { get; }
}

/// <summary>One of the game's own pictures.</summary>
public sealed class AvatarSpriteProvider(AvatarSpriteLoader.IModel avatarSpriteLoaderModel, string avatarKey) : IAvatarProvider
{
    public bool needBadge => false;
    public Sprite sprite { get; } = avatarSpriteLoaderModel.GetAvatarSprite(avatarKey);
    public string avatarKey { get; } = avatarKey;
}

/// <summary>A downloaded picture; the placeholder until it is there, and for good when it can't be had.</summary>
public sealed class AvatarUrlProvider : IAvatarProvider
{
    private readonly AvatarSpriteLoader.IModel _avatarSpriteLoaderModel;
    private Sprite _sprite;

    public AvatarUrlProvider(
        IProcessor parallelProcessor, AvatarSpriteLoader.IModel avatarSpriteLoaderModel, AvatarUrlLoader.IModel avatarUrlLoaderModel, string? url)
    {
        _avatarSpriteLoaderModel = avatarSpriteLoaderModel;
        _sprite = GetPlaceholderAvatarSprite();
        // Without an address nothing is requested, and the placeholder stays.
        if (string.IsNullOrEmpty(url))
            return;
        var operation = avatarUrlLoaderModel.RequestSprite(url);
        // A request already finished is used on the spot and raises no event, as nobody can have
        // subscribed during construction. Otherwise a process waits for it.
        if (!operation.isFinished)
            parallelProcessor.StartProcess(() => LoadUrlProcess(operation));
        else if (!operation.isFailed)
            _sprite = operation.result;
    }

    public event Action? onSpriteChanged;

    public bool needBadge => true;
    public Sprite sprite => _sprite;

    private Sprite GetPlaceholderAvatarSprite()
        => _avatarSpriteLoaderModel.GetAvatarSprite(_avatarSpriteLoaderModel.placeholderAvatarSpriteName);

    private IEnumerator LoadUrlProcess(IAsyncOperation<Sprite> operation)
    {
        yield return operation.WaitFinishedProcess();
        // A failed download keeps the placeholder and raises no event.
        if (operation.isFailed)
            yield break;
        // Set before the event, so that handlers reading the sprite get the new picture.
        _sprite = operation.result;
        onSpriteChanged?.Invoke();
    }
}

/// <summary>
/// Takes its prefab from the loader while being built, so later reads cost no search.
/// </summary>
public sealed class AnimatedAvatarProvider(AnimatedAvatarLoader.IModel animatedAvatarLoaderModel, string avatarKey) : IAvatarProvider
{
    public bool needBadge => false;
    public SceneObject avatarPrefab { get; } = animatedAvatarLoaderModel.GetAvatarPrefab(avatarKey);
    public string avatarKey { get; } = avatarKey;
}
