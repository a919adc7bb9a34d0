/*
 * Passes the avatar as a provider, not as a sprite.
 */
using Common.AvatarProvider;

namespace Client.Ui.Views.Goods;

public class AvatarGoodView : BaseGoodView
{
    public IAvatarProvider avatarProvider;
}
