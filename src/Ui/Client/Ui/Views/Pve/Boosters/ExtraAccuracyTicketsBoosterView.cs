/*
 * Shows extra accuracy boosters held as tickets by their number.
 */
namespace Client.Ui.Views.Pve.Boosters;

public class ExtraAccuracyTicketsBoosterView
{
    public int amount;
}
