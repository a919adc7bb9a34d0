/*
 * Marks the basic attempt by its type and adds a ticket count.
 */
namespace Client.Ui.Views.Events;

public class BasicAttemptSpinWheelCardView : SpinWheelEventCardView
{
    public int ticketCount;
}
