/*
 * Keeps one avatar view for its whole life.
 */
using Common.Ui.Views;

namespace Common.Core.Components.Avatar;

public sealed class Component(ProfileAvatarView avatarView) : IModel
{
    public IModel model => this;

    public ProfileAvatarView avatarView { get; } = avatarView;
}
