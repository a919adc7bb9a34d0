/*
 * Narrows the likes state to running ones, so inactive cannot appear here.
 */
namespace Client.Ui.Views.Pve.Events.Likes;

public class LikesActiveView
{
    public BaseRunningState state;
}
