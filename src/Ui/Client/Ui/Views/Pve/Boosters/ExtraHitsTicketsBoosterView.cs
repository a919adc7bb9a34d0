/*
 * Shows extra hits boosters held as tickets by their number.
 */
namespace Client.Ui.Views.Pve.Boosters;

public class ExtraHitsTicketsBoosterView
{
    public int amount;
}
