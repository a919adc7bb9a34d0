/*
 * Groups the spin wheel cards; not abstract, it can be created itself.
 */
namespace Client.Ui.Views.Events;

public class SpinWheelEventCardView : BaseEventCardView;
