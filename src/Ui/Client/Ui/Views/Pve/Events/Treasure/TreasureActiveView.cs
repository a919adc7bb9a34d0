/*
 * Narrows the Treasure state to running ones, so inactive cannot appear here.
 */
namespace Client.Ui.Views.Pve.Events.Treasure;

public class TreasureActiveView
{
    public BaseRunningState state;
}
