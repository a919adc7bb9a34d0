/*
 * Holds any Pitfall state, inactive and ready-to-start included.
 */
namespace Client.Ui.Views.Pve.Events.Pitfall;

public class PitfallView
{
    public IState state;
}
