/*
 * Holds any likes state, the inactive one included; check its type.
 */
namespace Client.Ui.Views.Pve.Events.Likes;

public class LikesView
{
    public IState state;
}
