namespace Common.AvatarProvider;

/// <summary>An avatar in one of its kinds, with what that kind needs to be shown.</summary>
public interface IAvatarProvider
{
    bool needBadge { get; }
}
