/*
 * Holds the avatar view given at construction and hands it out; it cannot be replaced afterwards.
 */
using Common.Ui.Views;

namespace Common.Core.Components.Avatar;

public interface IModel
{
    ProfileAvatarView avatarView { get; }
}

public sealed class Component(ProfileAvatarView avatarView) : IModel
{
    public IModel model => this;

    public ProfileAvatarView avatarView { get; } = avatarView;
}
