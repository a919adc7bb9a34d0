/*
 * Shows ball removal boosters held as tickets by their number.
 */
namespace Client.Ui.Views.Pve.Boosters;

public class BallRemovalTicketsBoosterView
{
    public int amount;
}
