/*
 * Holds any Treasure state, the inactive one included; check its type.
 */
namespace Client.Ui.Views.Pve.Events.Treasure;

public class TreasureView
{
    public IState state;
}
