/*
 * Groups the bull's-eye cards; being abstract, it needs a concrete case.
 */
namespace Client.Ui.Views.Events;

public abstract class BullsEyeEventCardView : BaseEventCardView;
