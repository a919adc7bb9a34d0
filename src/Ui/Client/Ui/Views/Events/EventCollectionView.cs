/*
 * Holds cards of mixed kinds, which their subclasses tell apart.
 */
namespace Client.Ui.Views.Events;

public class EventCollectionView
{
    public BaseEventCardView[] eventViews;
}
