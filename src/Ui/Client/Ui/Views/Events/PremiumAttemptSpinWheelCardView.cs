/*
 * Has the same ticketCount as the basic card but a separate type.
 */
namespace Client.Ui.Views.Events;

public class PremiumAttemptSpinWheelCardView : SpinWheelEventCardView
{
    public int ticketCount;
}
