/*
 * Spin wheel counterpart of UnavailableCardView, with the same rating field.
 */
namespace Client.Ui.Views.Events;

public class UnavailableSpinWheelCardView : SpinWheelEventCardView
{
    public int unlockRating;
}
