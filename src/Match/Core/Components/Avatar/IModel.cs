/*
 * Gives readers the avatar view without letting them replace it.
 */
using Common.Ui.Views;

namespace Common.Core.Components.Avatar;

public interface IModel
{
    ProfileAvatarView avatarView { get; }
}
