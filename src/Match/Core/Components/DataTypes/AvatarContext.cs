/*
 * Carries the avatar view, which the creator must supply before use.
 */
using Common.Ui.Views;

namespace Common.Core.Components.DataTypes;

public class AvatarContext
{
    public ProfileAvatarView avatarView = null!;
}
