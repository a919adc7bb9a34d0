/*
 * Narrows the Pitfall state to running ones, excluding inactive and ready-to-start.
 */
namespace Client.Ui.Views.Pve.Events.Pitfall;

public class PitfallActiveView
{
    public BaseRunningState state;
}
